using Game.Features.GuildDuels;
using Game.Features.GuildRaids;
using Game.Features.GuildWars;

namespace Game.Features.Guilds;

/// <content>The ways from the hall to the guild's battles. Each completes when the player is there, or cannot get there.</content>
public sealed partial class GuildContent
{
    public Task OnReqRaid() => OfScene<GuildRaidContent>().OnStartContentAsync();

    public Task OnReqWar() => OfScene<GuildWarContent>().OnStartContentAsync();

    public Task OnReqWarBattleField() => OfScene<GuildWarContent>().OnStartBattleFieldAsync();

    public Task OnOpenDuel() => OfScene<GuildDuelContent>().OnStartContentAsync();
}
