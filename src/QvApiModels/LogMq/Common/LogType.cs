/*
 * Numbers the kinds of message, for use as the TypeCode of a BaseLog. Codes 1 to 24 run in threes,
 * for the start, update and result of a mode, so League takes 7, 8 and 9. Constants are compiled
 * into the assemblies that use them, so after a changed value those must be rebuilt too.
 */
namespace QvApiModels.LogMq.Common;

/// <summary>The type codes of the operations log.</summary>
public static class LogType
{
    public const int GuildRaid_Init = 1;
    public const int GuildRaid_Update = 2;
    public const int GuildRaid_Result = 3;
    public const int GuildWar_Init = 4;
    public const int GuildWar_Update = 5;
    public const int GuildWar_Result = 6;
    public const int League_Init = 7;
    public const int League_Update = 8;
    public const int League_Result = 9;
    public const int Advent_Field_Init = 10;
    public const int Advent_Field_Update = 11;
    public const int Advent_Field_Result = 12;
    public const int Advent_Raid_Init = 13;
    public const int Advent_Raid_Update = 14;
    public const int Advent_Raid_Result = 15;
    public const int Campaign_Init = 16;
    public const int Campaign_Update = 17;
    public const int Campaign_Result = 18;
    public const int SkyIsland_Init = 19;
    public const int SkyIsland_Update = 20;
    public const int SkyIsland_Result = 21;
    public const int ChallengeTower_Init = 22;
    public const int ChallengeTower_Update = 23;
    public const int ChallengeTower_Result = 24;
    /// <summary>
    /// Minigames have no update code; the result follows the start directly.
    /// </summary>
    public const int MiniGame_Init = 30;
    public const int MiniGame_Result = 31;
    /// <summary>
    /// This pair has a start and an update but no result code.
    /// </summary>
    public const int FindWay_Init = 300;
    public const int FindWay_Update = 301;
    public const int TopHonor_League_Init = 40;
    public const int TopHonor_League_Update = 41;
    public const int TopHonor_League_Result = 42;
    public const int TopHonor_Tournament_Init = 43;
    public const int TopHonor_Tournament_Update = 44;
    public const int TopHonor_Tournament_Result = 45;
    /// <summary>
    /// One code serves the whole course of an advertisement; the Type in AdvertisementRequest tells
    /// start, success and failure apart.
    /// </summary>
    public const int Advertisement = 400;
    public const int Abuse = 500;
}
