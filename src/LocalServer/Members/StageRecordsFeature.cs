/*
 * Adds campaign, tower, island and expedition records to a profile, as one of the writers that run
 * while it is built. Real players are read from their tallies; for a person without a player,
 * made-up deeds stand in.
 */
using LocalServer.Campaign;
using LocalServer.People;
using QvApiModels.Achievement;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Members;

/// <summary>What a profile says about the campaign, the tower, the islands and expeditions.</summary>
internal sealed class StageRecordsFeature : IFeature
{
    public void Map(Routes routes) => routes.ProfileRecords.Add(Write);

    private static void Write(Call call, Person person, Dictionary<UserLogType, UserLog> records)
    {
        Player? player = call.FindPlayer(person.UserId);
        var madeUp = new MadeUpDeeds(call.Tables, person.Progress, person.Road);
        // The last cleared row in table order counts as the highest floor, so the table must run
        // upwards.
        TowerData? highest = player == null
            ? madeUp.Floor
            : call.Tables.TowerRepository.GetValues().LastOrDefault(floor => player.Tally(QuestObject.ChallengeTowerStageClear, floor.Id) > 0);
        Note(UserLogType.Campaign, CampaignProgress.ClearedStageId(call, person));
        Note(UserLogType.ChallengeTower, highest?.Id ?? 0);
        // A real player's tally of 0 stays 0; the made-up number is used only when there is no
        // player.
        Note(UserLogType.SkyIsland, player?.Tally(QuestObject.SkyIslandClear) ?? madeUp.Islands);
        Note(UserLogType.Expedition, player?.Tally(QuestObject.ExpeditionCompletion) ?? madeUp.Expeditions);

        void Note(UserLogType type, long value)
        {
            // Without an entry the profile shows an empty log for this type.
            if (value > 0) records[type] = new UserLog { NumVal1 = (int)value };
        }
    }
}
