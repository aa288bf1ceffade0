using Game.Features.Guilds;
using QvEngine.Platform;
using QvMetaTable.Defines;

namespace Game.Lobby.Town;

/// <content>The ways to the guild. Who has none is led to those that one could join.</content>
public sealed partial class TerritoryContent
{
    private static GuildContent Guild => OfScene<GuildContent>();

    public Task<bool> OnReqGetGuildAndUser() => Lobby.Enter(() => OnReqGetGuildAndUserAsync(true));

    /// <param name="isResultConfirmPopup">Whether results are shown that wait to be seen.</param>
    /// <returns>Whether the player has a guild, and is there.</returns>
    public async Task<bool> OnReqGetGuildAndUserAsync(bool isResultConfirmPopup)
    {
        var guild = DataManager.Guild;
        if (await guild.OnReqGetGuildAndUserAsync(null) == null) return false;
        if (!guild.IsCheckGuildKickOut() && guild.IsInGuildState())
        {
            await OnSelectGuild(isResultConfirmPopup);
            return true;
        }

        await OfScene<GuildCreateJoinContent>().OnStartContentAsync();
        if (guild.GuildAndUser is { Tutorial: false }) OfScene<GuildUnLockContent>().OnStartContent();
        return false;
    }

    /// <inheritdoc cref="OnReqGetGuildAndUserAsync"/>
    public async Task OnSelectGuild(bool isResultConfirmPopup)
    {
        var page = PageManager.CurrentPage;
        if (isResultConfirmPopup) await Lobby.OpenGuildContentsResultConfirmPopup();

        // Whoever has followed a reward to where there is more of it stays there.
        if (PageManager.CurrentPage != page) return;
        await Guild.OnStartContentAsync();
        if (!IsGone) Lobby.LobbySceneView.StartGuildMemberLoginCheck();
    }

    /// <summary>To the place from which a battle of the guild was begun.</summary>
    public Task GoBackTo(GameMode mode) => mode switch
    {
        GameMode.GuildRaid => OnStartGuildRaid(),
        GameMode.GuildWar => OnStartGuildWarBattleField(),
        _ => OnStartGuildDuelField(),
    };

    public Task OnStartGuildRaid() => GoOn(Guild.OnReqRaid);

    public Task OnStartGuildWar() => GoOn(Guild.OnReqWar);

    public Task OnStartGuildWarBattleField() => GoOn(Guild.OnReqWarBattleField);

    public Task OnStartGuildDuelField() => GoOn(Guild.OnOpenDuel);

    private async Task GoOn(Func<Task> way)
    {
        using var picture = PictureHold.Begin();
        if (await OnReqGetGuildAndUserAsync(false)) await way();
    }
}
