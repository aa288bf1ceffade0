using Game.Services.Texts;
using Game.Ui.Pages;

namespace Game.Features.Guilds;

/// <summary>For a player without a guild: guilds to join, and the way to one's own.</summary>
public sealed class GuildCreateJoinContent : GuildFinderContent
{
    protected override PageId PageId => PageId.GuildCreateJoin;

    protected override GuildInfoContentBase.PopupOpenType Purpose => GuildInfoContentBase.PopupOpenType.Create;

    public static void OnCreatePopup()
    {
        var create = OfScene<GuildCreateContent>();
        create.SetData();
        create.OnStartContent();
    }

    /// <summary>A guild has let the player in. They read it, and go into its hall.</summary>
    public static void Welcome()
    {
        _ = ChatManager.OnReInitializeAsync(null);
        var own = DataManager.Guild.GuildAndUser!;
        PopupManager.OpenGuildMessagePopup(own.MarkId ?? 0, LocalText.GetStringFormat("Guild_Join_Done", own.GuildName), static () => _ = EnterGuild());
    }

    /// <summary>The player has a guild now: into its hall, and the pages for those without one are closed.</summary>
    public static async Task EnterGuild()
    {
        var lobby = SceneController.LobbyScene;
        if (lobby == null) return;
        await lobby.Enter(() => lobby.Territory.OnSelectGuild(true));
        if (lobby != null) PageManager.CloseAll(static page => page is PageId.GuildUnlock or PageId.GuildCreateJoin);
    }
}
