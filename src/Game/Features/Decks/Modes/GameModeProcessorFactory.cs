using QvMetaTable.Defines;

namespace Game.Features.Decks.Modes;

/// <summary>Knows who sets up the troop of a mode.</summary>
public static class GameModeProcessorFactory
{
    /// <returns>Null for what is no mode to choose a troop for.</returns>
    public static GameModeProcessor? Create(GameMode gameMode) => gameMode switch
    {
        GameMode.Campaign => new CampaignMode(),
        GameMode.LeagueWar => new LeagueMode(),
        GameMode.Challenge_Tower => new ChallengeTowerMode(),
        GameMode.Advent => new AdventMode(),
        GameMode.GuildRaid => new GuildRaidMode(),
        GameMode.Sky_Island => new SkyIslandMode(),
        GameMode.GuildWar => new GuildWarMode(),
        GameMode.GuildDuel => new GuildDuelMode(),
        GameMode.TopHonorLeague => new TopHonorLeagueMode(),
        GameMode.TopHonorTournament => new TopHonorTournamentMode(),
        _ => null,
    };
}
