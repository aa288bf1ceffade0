using System.Globalization;
using Game.Services;
using QvApiModels.Inventory;
using QvEngine;
using QvEngine.Storage;
using QvMetaTable.Defines;

namespace Game.Data;

/// <summary>Rewards for adverts: how many are left, and the pause between two of them.</summary>
public sealed partial class AdSeeDataManager : FeatureData
{
    private const int COOL_TIME = 60;

    private readonly Dictionary<AdSeeType, AdSeeInfo> _adSeeStates = [];

    private static string CoolTimeKey => $"AdCoolTime_{Managers.User.UserId}";

    /// <summary>Asks the server how many are left.</summary>
    public void RequestAddSeeInfoAsync(Action? done) => Network.Inventory.GetAsync(answer =>
    {
        if (answer != null) SetAdSeeInfo(answer.RemainCount, answer.NextTime, 0);
        else Log.Warning("RequestAddSeeInfoAsync : res == null");
        done?.Invoke();
    });

    public AdSeeInfo? GetAddSee(AdSeeType type) => _adSeeStates.GetValueOrDefault(type);

    /// <summary>Whether the player can watch one now.</summary>
    public bool IsAdShow(AdSeeType type) => !_isAdRequesting && !IsRewarding && GetAddSee(type) is { RemainCount: > 0, CoolTime: < 1 };

    /// <summary>Keeps the end of the pause on this device too, so that a restart does not shorten it.</summary>
    public void SetCoolTime(AdSeeType type, long coolTime)
    {
        if (GetAddSee(type) is not { } state) return;
        state.CoolTime = coolTime;
        Preferences.SetString(CoolTimeKey, coolTime.ToString(CultureInfo.InvariantCulture));
        Preferences.Save();
    }

    private void SetAdSeeInfo(int remainCount, long nextTime, long coolTime)
    {
        var state = GetBoard(remainCount);
        (state.RemainCount, state.NextTime) = (remainCount, nextTime);
        if (coolTime != 0) SetCoolTime(AdSeeType.Board, coolTime);
    }

    private void SetAdSeeReward(AdvertisementRewardResponse? answer)
    {
        if (answer == null)
        {
            Log.Warning("SetAdSeeReward : res == null");
            return;
        }

        SetAdSeeInfo(answer.RemainCount, answer.NextTime, answer.RemainCount > 0 ? Util.GetCurrentTimeStamp() + COOL_TIME : 0);
        Managers.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.RewardItems);
        if (answer.RewardItems is { Count: > 0 } rewards) Managers.ShowRewards(rewards);
    }

    /// <summary>The one state that is used. It begins with what this device remembers of the pause. No pause is longer, unless the date was wrong then.</summary>
    private AdSeeInfo GetBoard(int remainCount)
    {
        if (GetAddSee(AdSeeType.Board) is { } known) return known;
        _ = long.TryParse(Preferences.GetString(CoolTimeKey), NumberStyles.None, CultureInfo.InvariantCulture, out long coolTime);
        if (coolTime > Util.GetCurrentTimeStamp() + COOL_TIME) coolTime = 0;
        return _adSeeStates[AdSeeType.Board] = new AdSeeInfo { Type = AdSeeType.Board, RemainCount = remainCount, CoolTime = coolTime };
    }

    private AdSeeInfo GetBoard() => GetBoard(Tables.ConstantRepository.GetInt(ConstantKeys.AdvertisingMaxCount));
}
