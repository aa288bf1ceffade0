using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvMetaTable.Defines;

namespace LocalServer.Tests.Missions;

/// <summary>What tests of missions and events do again and again.</summary>
internal static class MissionSteps
{
    public static void Do(this TestPlayer player, QuestObject what, long times, int subject = 0) => player.Arrange(inside => inside.Did(what, times, subject));

    public static long AmountOf(this List<RewardItem>? items, int id) => items!.Where(item => item.MetaId == id).Sum(item => item.Amount);

    public static async Task<List<RewardItem>> EmptyPostbox(this TestPlayer player) =>
        (await player.Ask(PostboxApi.List)).List!.Count == 0 ? [] : (await player.Ask(PostboxApi.ReceiveMany)).Acquires ?? [];
}
