using QvApiModels.Chat.Enums;
using Client = QvSdk.QvClient;

namespace App.Tests;

/// <summary>The requests between the title screen and the lobby, in the game's order.</summary>
internal static class StartUpChain
{
    public static Func<Task>[] Of(Client client, long userId) =>
    [
        client.Chat.EnteredGroupListAsync,
        () => client.Chat.JoinLocalChannelAsync(LocalChannelCode.EN, null, manual: false),
        client.Chat.GetAsync,
        client.Helper.ContentsInfoAsync,
        client.Member.GetLobbyAsync,
        client.Mission.GetAchievementListAsync,
        client.Guild.GetGuildAndUserAsync,
        client.Campaign.GetCurrentClearedStageAsync,
        client.Inventory.CurrencyListAsync,
        client.Inventory.ListAsync,
        () => client.Hero.GetBuffListAsync([userId]),
        client.Hero.ListWithCostumeAsync,
        client.Inventory.CurrentApAsync,
        client.Helper.GetAllHelperAsync,
        client.FleaMarket.GetStallsAsync,
        () => client.Mission.EventAccessTimeTouchAsync(reset: false),
        client.Mission.GetUserAllEventMissionsAsync,
        client.Helper.AttendanceInfoAsync,
        client.Mission.GetSeasonPassAsync,
        client.Mission.GetSeasonMissionAsync,
        client.Mission.GetSeasonDailyMissionAsync,
        client.Tavern.GetListAsync,
        client.League.GetSeasonV2Async,
        client.League.GetLeagueLobbyAsync,
        client.League.GetTopHonorLobbyAsync,
        client.Expedition.ListAsync,
        () => client.Helper.GetLobbyAsync(Guid.NewGuid().ToString()),
        client.Member.AccessTouchAsync,
    ];

    public static async Task Run(Client client, long userId)
    {
        foreach (Func<Task> request in Of(client, userId)) await request();
    }
}
