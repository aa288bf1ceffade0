using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.People;

/// <summary>What a made-up player of some progress has done so far, so that rankings, profiles and titles tell the same of them.</summary>
/// <param name="Progress">From 0 for a beginner to 1 for who has seen everything.</param>
internal readonly record struct MadeUpDeeds(MetaTableService Tables, double Progress)
{
    private const double ProgressForTop = 0.65;
    private const int IslandsOfAMaster = 30;
    private const int ExpeditionsOfAMaster = 600;

    /// <summary>Of whatever is done about once a day.</summary>
    private const int DaysOfAMaster = 300;

    /// <summary>How many stages of the road are won.</summary>
    public int Stages => (int)Math.Ceiling(Progress * Tables.CampaignRepository.GetValues().Count);

    /// <summary>How high their troop can climb the tower on the best day of a season: 1 is the top, and the strongest have more than they need.</summary>
    public double TowerReach => Progress / ProgressForTop;

    /// <summary>The highest floor of the tower that is won, or null.</summary>
    public TowerData? Floor => Tables.TowerRepository.GetTowerDatas() is var floors ? floors.ElementAtOrDefault((int)(Math.Min(1, TowerReach) * floors.Count) - 1) : null;

    public int Islands => (int)(Progress * Progress * IslandsOfAMaster);

    public int Expeditions => (int)(Progress * Progress * ExpeditionsOfAMaster);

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
            _ => Progress * DaysOfAMaster >= item.QuestObjectValue,
        };
    }
}
