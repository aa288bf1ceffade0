using System.Globalization;
using Game.Services;
using QvApiModels.Tavern;
using QvEngine.Storage;

namespace Game.Data;

/// <summary>What can be drawn at the tavern, and at what discount.</summary>
public sealed partial class TavernDataManager : FeatureData
{
    private const int RegularHeroDraw = 4200001;

    /// <summary>Null until it was fetched.</summary>
    public GachaScheduleResponse? ScheduleResponse { get; private set; }

    private static string CheckOnceDailyKey =>
        string.Create(CultureInfo.InvariantCulture, $"TavernCheckOnceDailyBuyDia_{Managers.User.UserId}_{Util.GetCurrentDateTime():yyyy-MM-dd}");

    private List<GachaScheduleData> PickUps => ScheduleResponse?.PickUp?.OpenSchedules ?? [];

    private List<GachaScheduleData> Legends => ScheduleResponse?.Legend?.OpenSchedules ?? [];

    public void RequestGachaListAsync(Action? done) => Network.Tavern.GetListAsync(answer =>
    {
        SetGachaScheduleList(answer);
        done?.Invoke();
    });

    public void SetGachaScheduleList(GachaScheduleResponse? response)
    {
        if (response == null) return;
        ScheduleResponse = response;
        RememberPickups();
        RefreshBadge();
    }

    public bool HaveLegendGachaSchedule() => Legends.Count > 0;

    public bool IsLegendGachaScheduleInTime(int legendTypeId) => Legends.Exists(legend => legend.Id == legendTypeId && IsInTime(legend));

    /// <summary>Whether a draw is cheaper now. A pick-up has a discount of its own.</summary>
    public bool IsHeroGachaSale(int gachaTableId) =>
        PickUps.Find(pickUp => pickUp.Id == gachaTableId)?.IsSale ?? (gachaTableId == RegularHeroDraw && ScheduleResponse?.IsHeroGachaSale == true);

    public bool IsLegendGachaSale(int legendTypeId) => Legends.Exists(legend => legend.Id == legendTypeId && legend.IsSale);

    public bool IsAnyLegendGachaSale() => Legends.Exists(static legend => legend.IsSale);

    public bool IsAnyGachaSale() => ScheduleResponse is { } now
        && (now.IsHeroGachaSale || now.IsHelperGachaSale || Legends.Concat(PickUps).Any(static draw => draw.IsSale && IsInTime(draw)));

    /// <summary>Whether the player does not want to be asked again today before diamonds are spent.</summary>
    public static bool GetCheckOnceDailySelect() => Preferences.GetInt(CheckOnceDailyKey) == 1;

    public static void SetCheckOnceDialyBuyDia(bool isOn) => Preferences.SetInt(CheckOnceDailyKey, isOn ? 1 : 0);

    /// <summary>The player is asked again today.</summary>
    public static void 기록지우기() => Preferences.DeleteKey(CheckOnceDailyKey);

    /// <summary>Schedules are written by the server's clock, whatever their offset says.</summary>
    public static long TimeOf(DateTimeOffset date) => (long)Util.ToUnixTimeSpan(date.DateTime).TotalMilliseconds;

    private static bool IsInTime(GachaScheduleData draw) => Util.GetTimeMs(TimeOf(draw.EndDate)) > TimeSpan.Zero;

    private static void RefreshBadge() => Managers.Badge.SetData(BadgeDataManager.Category.Tavern);
}
