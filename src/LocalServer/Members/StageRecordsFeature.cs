using LocalServer.Campaign;
using LocalServer.People;
using QvApiModels.Achievement;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Members;

/// <summary>What a profile says about the campaign, the tower, the islands and expeditions.</summary>
internal sealed class StageRecordsFeature : IFeature
{
    private const int IslandsOfAMaster = 30;
    private const int ExpeditionsOfAMaster = 600;

    public void Map(Routes routes) => routes.ProfileRecords.Add(Write);

    private static void Write(Call call, Person person, Dictionary<UserLogType, UserLog> records)
    {
        Player? player = call.FindPlayer(person.UserId);
        IReadOnlyList<TowerData> floors = call.Tables.TowerRepository.GetValues();
        TowerData? highest = player == null
            ? floors.ElementAtOrDefault((int)(person.Progress * floors.Count) - 1)
            : floors.LastOrDefault(floor => player.Tally(QuestObject.ChallengeTowerStageClear, floor.Id) > 0);
        Note(UserLogType.Campaign, CampaignProgress.ClearedStageId(call, person));
        Note(UserLogType.ChallengeTower, highest?.Id ?? 0);
        Note(UserLogType.SkyIsland, player?.Tally(QuestObject.SkyIslandClear) ?? (long)(person.Progress * person.Progress * IslandsOfAMaster));
        Note(UserLogType.Expedition, player?.Tally(QuestObject.ExpeditionCompletion) ?? (long)(person.Progress * person.Progress * ExpeditionsOfAMaster));

        void Note(UserLogType type, long value)
        {
            if (value > 0) records[type] = new UserLog { NumVal1 = (int)value };
        }
    }
}
