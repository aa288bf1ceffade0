using Game.Ui;
using Game.Ui.Pages;

namespace Game.Features.Guilds;

/// <summary>Tells a newcomer once what guilds are good for, and leads to one's own.</summary>
public sealed class GuildUnLockContent : ContentBase
{
    public override void OnStartContent()
    {
        PageManager.OpenPage(PageId.GuildUnlock, page => ((GuildUnLockPage)page).OnInitialize(this));
        NetworkHandler.InBackground(static () => NetworkHandler.Guild.ModifyGuildUserAsync(null, tutorial: true, null));
    }

    public static void OnNext() => GuildCreateJoinContent.OnCreatePopup();
}
