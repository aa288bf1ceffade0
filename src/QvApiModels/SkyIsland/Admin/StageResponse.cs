/*
 * Gathers one player's sky island state, with past and present openings held as whole Manager
 * records that may be null.
 */
namespace QvApiModels.SkyIsland.Admin;

/// <summary>The sky island service's answer to an administration tool.</summary>
public sealed class StageResponse
{
    public long UserId { get; set; }
    public long CreatedAt { get; set; }
    public long UpdatedAt { get; set; }
    public List<ClearStage>? ClearedStages { get; set; }
    /// <summary>
    /// Resolves to this namespace's CursedHero, whose HeroMetaId is an int, not to the parent
    /// namespace's, where it is a long.
    /// </summary>
    public List<CursedHero>? CursedHeroes { get; set; }
    public int PlayingStage { get; set; }
    public int ContinueCount { get; set; }
    public Manager? PastOpenStage { get; set; }
    public Manager? NowOpenStage { get; set; }
    public long FirstCurseAt { get; set; }
}
