using Game.Data;
using Game.Features.Bag;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;

namespace Game.Battle.Repeat;

/// <summary>Asks how long the troop is to fight alone. Nothing counts before the player says yes.</summary>
public sealed class RepeatBattleSettingContent : ContentBase
{
    private RepeatBattleService _repeatBattleService = null!;
    private IngameRepeatBattleSettingPopup? _view;
    private InventoryItemUseContent _inventoryItemUse = null!;
    private Action? _actionOnApply;

    /// <summary>What is still to be done: energy on the road, battles elsewhere.</summary>
    public int AddRequestCount { get; private set; }

    public bool IsStopOnFail { get; set; }

    public bool IsVibrateOnResult { get; set; }

    public RepeatGameMode Mode => _repeatBattleService.GameMode;

    public bool IsRunning => _repeatBattleService.IsRepeatRunning;

    public int CurrentCount => _repeatBattleService.CurrentCount;

    public List<RewardListItem.RewardListItemData> RewardItemDatas => _repeatBattleService.SumUpRewards();

    public static ApDataManager.ApItemInfo? Energy => DataManager.Ap.GetApItem(DataManager.GameMode.NeedCurrencyId);

    /// <summary>The thing in the bag that gives more of this energy, and how many there are.</summary>
    public static (int ItemId, long Count) Refill => ApDataManager.GetBestRefill(DataManager.GameMode.NeedCurrencyId);

    /// <summary>What one more of it costs.</summary>
    private int Price => Mode.IsRoad ? 1 : Math.Max(DataManager.GameMode.NeedCurrencyCost, 1);

    /// <summary>A run that goes on has at least this battle.</summary>
    private int Floor => IsRunning ? 1 : 0;

    /// <summary>The battle under way is still to be done, too, and paid for already.</summary>
    private int Most => Math.Max(((Energy?.ApCount ?? 0) + (_repeatBattleService.IsFighting ? DataManager.GameMode.NeedCurrencyCost : 0)) / Price, Floor);

    public int Cost => AddRequestCount * Price;

    /// <summary>The battle of a run that goes on is paid for already, and each later one asks for its energy anyway.</summary>
    public bool CanStart => Mode.IsRoad && !IsRunning ? DataManager.GameMode.IsEnoughCost(AddRequestCount) : AddRequestCount > 0;

    public void Initialize(RepeatBattleService repeatBattleService)
    {
        _repeatBattleService = repeatBattleService;
        _inventoryItemUse = GameObject.GetOrAdd<InventoryItemUseContent>();
    }

    /// <param name="actionOnApply">Before the run sets off.</param>
    /// <param name="actionOnClose">When the popup has gone, in whatever way.</param>
    public void Open(Action? actionOnApply, Action? actionOnClose = null)
    {
        _actionOnApply = actionOnApply;
        AddRequestCount = _repeatBattleService.LeftCount;
        (IsStopOnFail, IsVibrateOnResult) = (_repeatBattleService.IsStopOnFail, _repeatBattleService.IsVibrateOnResult);
        if (!GameService.Instance.TestMode) DataManager.Ap.RequestInventoryMonoAp(DataManager.GameMode.NeedCurrencyId, null);
        GamePopupManager.Instance.OpenPopup(PopupId.IngameRepeatBattleSetting, popup =>
        {
            _view = (IngameRepeatBattleSettingPopup)popup;
            _view.OnInitialize(this);
            if (actionOnClose != null) _view.AddCloseAction(actionOnClose);
        });
    }

    public override void OnEndContent()
    {
        if (_view != null && _view.IsOpened) _view.Close();
        _view = null;
    }

    public bool CanAdd(int step) => step < 0 ? AddRequestCount > Floor : AddRequestCount < Most;

    /// <summary>Steps that would lead too far lead to the end.</summary>
    public void Add(int step) => AddRequestCount = Math.Clamp(AddRequestCount + step, Floor, Math.Max(Most, Floor));

    public void SetMax() => AddRequestCount = Most;

    public void OnClickApply()
    {
        if (!CanStart)
        {
            TellWhatIsMissing();
            return;
        }

        (_repeatBattleService.IsStopOnFail, _repeatBattleService.IsVibrateOnResult) = (IsStopOnFail, IsVibrateOnResult);
        int count = AddRequestCount;
        OnEndContent();
        _repeatBattleService.AddRequestCount(count);
        bool isNew = !IsRunning;
        _repeatBattleService.ApplyRepeatBattleSetting();
        if (isNew) _actionOnApply?.Invoke();
        _actionOnApply = null;
    }

    /// <summary>A new run begins with nothing said: that comes first, unless there is not enough for one battle.</summary>
    private void TellWhatIsMissing()
    {
        var (mode, toasts) = (DataManager.GameMode, GameService.Instance.ToastManager);
        if (Most * Price < mode.NeedCurrencyCost) toasts.ShowLack(mode.NeedCurrencyId);
        else toasts.ShowSystemMsg(Mode.Text("Campaign_Auto_Progress_Say_First", "RepeatBattle_Say_First", mode.NeedCurrencyCost));
    }

    /// <summary>More energy from the bag: as much as the next battle still lacks is proposed.</summary>
    public Task OnClickItemUse()
    {
        int need = DataManager.GameMode.NeedCurrencyCost, energy = Energy?.ApCount ?? 0;
        return _inventoryItemUse.OpenRefillAsync(DataManager.GameMode.NeedCurrencyId, energy < need ? need - energy : need, need, GamePopupManager.Instance);
    }
}
