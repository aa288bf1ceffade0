using Game.Features.GuildDuels;
using Game.Features.GuildRaids;
using Game.Lobby;

namespace Game.Features.Guilds;

/// <content>The ways from the hall to the guild's battles. Each completes when the player is there, or cannot get there.</content>
public sealed partial class GuildContent
{
    public Task OnReqRaid() => OfScene<GuildRaidContent>().OnStartContentAsync();

    public Task OnReqWar() => LobbyScene.Say(OpensSoon.GuildWar);

    public Task OnReqWarBattleField() => LobbyScene.Say(OpensSoon.GuildWar);

    public Task OnOpenDuel() => OfScene<GuildDuelContent>().OnStartContentAsync();
}
