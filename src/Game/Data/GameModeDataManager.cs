using Game.Shell;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Data;

/// <summary>Which kind of battle the player is in, or on the way to, and what it costs.</summary>
public sealed partial class GameModeDataManager : FeatureData
{
    public GameMode GameMode { get; private set; }

    /// <summary>What the next battle costs.</summary>
    public CurrencyInfo NeedCurrencyInfo { get; private set; }

    /// <summary>The id under which the running battle is logged.</summary>
    public string InGameLogTraceId { get; set; } = "";

    public GameModeData? GameModeData => Tables.IsLoaded ? Tables.GameModeRepository.Get(GameMode) : null;

    public int NeedCurrencyId => NeedCurrencyInfo.Id;

    /// <summary>What the stage asks, or else what the mode does.</summary>
    public int NeedCurrencyCost => NeedCurrencyInfo.Count > 0 ? NeedCurrencyInfo.Count : GameModeData?.CurrencyCost ?? 0;

    public bool HaveEnoughCost => Managers.Ap.IsEnoughAp(NeedCurrencyId, NeedCurrencyCost);

    public bool CanUseHelper => GameModeData?.CanUseHelper == true;

    /// <param name="done">Runs when the energy for this mode is counted anew; never for a mode that takes none.</param>
    public void SetGameMode(GameMode mode, Action? done = null)
    {
        GameMode = mode;
        if (GameService.Instance.TestMode) return;
        if (GameModeData is { CurrencyType: GameModeCurrencyType.Ap, CurrencyId: > 0 } row) Managers.Ap.RequestInventoryMonoAp(row.CurrencyId, done);
    }

    /// <summary>Back to the road, and to the price of its next stage.</summary>
    public void ResetCampaignMode()
    {
        SetGameMode(GameMode.Campaign);
        if (Managers.Campaign.CampaignData is { } stage) SetCurrencyInfo(stage.ApCost);
    }

    /// <summary>Back to a mode that was left for another one, and to the price that a battle had there.</summary>
    public void TakeUp(GameMode mode, CurrencyInfo need)
    {
        if (mode != GameMode) SetGameMode(mode);
        NeedCurrencyInfo = need;
    }

    /// <summary>The next battle costs what its mode does.</summary>
    public void SetCurrencyInfo() => SetCurrencyInfo(GameModeData?.CurrencyCost ?? 0);

    public void SetCurrencyInfo(int count) => SetCurrencyInfo(GameModeData?.CurrencyId ?? 0, count);

    public void SetCurrencyInfo(int id, int count) => NeedCurrencyInfo = new CurrencyInfo(GameModeData?.CurrencyType ?? GameModeCurrencyType.None, id, count);

    public bool IsEnoughCost(int needCost) => needCost >= NeedCurrencyCost && Managers.Ap.IsEnoughAp(NeedCurrencyId, needCost);

    /// <summary>How often a lost battle can go on.</summary>
    public int GetMaxContinueCount()
    {
        int count = 0;
        while (GameModeData is { } row && Logics.Prices.GetContinue(row, count) != null) count++;
        return count;
    }

    /// <param name="continueCount">How often the battle went on already.</param>
    public long CurrentNeedContinueCurrencyAmount(int continueCount) =>
        GameModeData is { } row && Logics.Prices.GetContinue(row, continueCount) is { } price ? price.Amount : 0;

    public readonly record struct CurrencyInfo(GameModeCurrencyType Type, int Id, int Count);
}
