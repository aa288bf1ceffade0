/*
 * Holds the art and the placing of one figure as plain values, a group of columns for each kind of
 * screen. Nothing here computes or checks them, and no group falls back on another. The groups
 * differ in shape, so code that handles them alike must allow for a missing flag or a second
 * position.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables.Client;

/// <summary>The figure of a hero or monster, and where it stands on each kind of screen.</summary>
[CsvObject]
public sealed class UnitSpineViewData
{
    public int Id { get; init; }
    [NamePart] public string? UnitName { get; init; }

    /// <summary>The number in the name of the figure's art, as it is written there.</summary>
    [NamePart] public string? ResourceNum { get; init; }
    public ClassType ClassType { get; init; }
    /// <summary>
    /// Stands apart from the screens' own scales and has no position with it.
    /// </summary>
    public float UnitScale { get; init; }
    /// <summary>
    /// One flag and one scale serve both sides of the league; only the position differs between
    /// blue and red.
    /// </summary>
    public bool LeagueInverseHorizontal { get; init; }
    public float LeagueBluePosX { get; init; }
    public float LeagueBluePosY { get; init; }
    public float LeagueRedPosX { get; init; }
    public float LeagueRedPosY { get; init; }
    public float LeagueScale { get; init; }
    public bool AdventInverseHorizontal { get; init; }
    public float AdventPosX { get; init; }
    public float AdventPosY { get; init; }
    public float AdventScale { get; init; }
    public bool UnitInfoInverseHorizontal { get; init; }
    public float UnitInfoPosX { get; init; }
    public float UnitInfoPosY { get; init; }
    public float UnitInfoScale { get; init; }
    public bool UserInfoHorizontal { get; init; }
    public float UserInfoPosX { get; init; }
    public float UserInfoPosY { get; init; }
    public float UserInfoScale { get; init; }
    public ResourceType IllustType { get; init; }
    public CostumeType CostumeType { get; init; }
    public bool ResultHorizontal { get; init; }
    public float ResultPosX { get; init; }
    public float ResultPosY { get; init; }
    public float ResultScale { get; init; }
    public bool GuildRaidHorizontal { get; init; }
    public float GuildRaidPosX { get; init; }
    public float GuildRaidPosY { get; init; }
    public float GuildRaidScale { get; init; }
    /// <summary>
    /// This group has no flag for the direction, though HelperSpineData has one for the same
    /// screen.
    /// </summary>
    public float DeckSetupPosX { get; init; }
    public float DeckSetupPosY { get; init; }
    public float DeckSetupScale { get; init; }
    public bool TopHonorLeagueHorizontal { get; init; }
    public float TopHonorLeaguePosX { get; init; }
    public float TopHonorLeaguePosY { get; init; }
    public float TopHonorLeagueScale { get; init; }
}
