using QvCore.Logics;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.People;

/// <summary>What a made-up player of some progress has done so far, so that rankings, profiles and titles tell the same of them.</summary>
/// <param name="Progress">From 0 for a beginner to 1 for who has seen everything.</param>
/// <param name="Road">The same for the campaign, which opens all else.</param>
internal readonly record struct MadeUpDeeds(MetaTableService Tables, double Progress, double Road)
{
    private const double ProgressForTop = 0.65;
    private const int IslandsOfAMaster = 30;
    private const int ExpeditionsOfAMaster = 600;

    /// <summary>Of whatever is done about once a day.</summary>
    private const int DaysOfAMaster = 300;

    public MadeUpDeeds(MetaTableService tables, double progress)
        : this(tables, progress, progress)
    {
    }

    /// <summary>How many stages of the road are won.</summary>
    public int Stages => (int)Math.Ceiling(Road * Tables.CampaignRepository.GetValues().Count);

    /// <summary>The last of them, or 0.</summary>
    public int StageId => Stages == 0 ? 0 : Tables.CampaignRepository.GetValues()[Stages - 1].Id;

    /// <summary>How high their troop can climb the tower on the best day of a season: 1 is the top, and the strongest have more than they need.</summary>
    public double TowerReach => Progress / ProgressForTop;

    /// <summary>The highest floor of the tower that is won, or null.</summary>
    public TowerData? Floor => HasOpened(ContentsType.ChallengeTower) && Tables.TowerRepository.GetTowerDatas() is var floors
        ? floors.ElementAtOrDefault((int)(Math.Min(1, TowerReach) * floors.Count) - 1)
        : null;

    public int Islands => HasOpened(ContentsType.SkyIsland) ? (int)(Progress * Progress * IslandsOfAMaster) : 0;

    public int Expeditions => HasOpened(ContentsType.Expedition) ? (int)(Progress * Progress * ExpeditionsOfAMaster) : 0;

    public bool IsInGuild { get; init; }

    /// <summary>How many matches they have won if the league is open to them.</summary>
    public int WinsInLeague { get; init; }

    public bool HasOpened(ContentsType contents) => Logics.Unlocks.IsOpen(Tables.ContentsUnlockRepository, contents, userLevel: 1, StageId);

    /// <summary>How far somebody has come for whom a feature has just opened.</summary>
    public static double ProgressTo(MetaTableService tables, ContentsType contents)
    {
        IReadOnlyList<CampaignData> stages = tables.CampaignRepository.GetValues();
        return (stages.Count(stage => !Logics.Unlocks.IsOpen(tables.ContentsUnlockRepository, contents, userLevel: 1, stage.Id)) + 1.0) / stages.Count;
    }

    /// <summary>Whether somebody with this level and so many heroes may wear it.</summary>
    public bool HasEarned(ProfileItemData item, int level, int heroes)
    {
        int id = item.QuestObjectId;
        return item.QuestObjectType switch
        {
            QuestObject.CampaignChapterClear => Stages >= Tables.CampaignRepository.GetValues().Count(stage => stage.Chapter <= id),
            QuestObject.ChallengeTowerStageClear => Floor?.Id >= id,
            QuestObject.UserLevel => level >= item.QuestObjectValue,
            QuestObject.HeroCollection => heroes >= item.QuestObjectValue,
            QuestObject.SkyIslandClear => Islands >= item.QuestObjectValue,
            QuestObject.ExpeditionCompletion => Expeditions >= item.QuestObjectValue,
            QuestObject.LeagueWarWin => HasOpened(ContentsType.LeagueWar) && WinsInLeague >= item.QuestObjectValue,
            QuestObject.GuildJoin or QuestObject.GuildAttendance => IsInGuild && Progress * DaysOfAMaster >= item.QuestObjectValue,

            // Not even for ten won guild wars: a profile tells of the last ten, and no guild wins them all.
            _ => false,
        };
    }
}
