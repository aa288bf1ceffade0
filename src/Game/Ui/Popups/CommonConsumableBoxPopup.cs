using Game.Data;
using Game.Requests;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvApiModels.Inventory;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Popups;

/// <summary>Opens the boxes of one place in the bag, all at once.</summary>
public sealed class CommonConsumableBoxPopup : InfoPopup
{
    private const float LongestBoard = 980;

    [Bind] private Transform _rtView;
    [Bind] private RewardListItem _mainItem;
    [Bind] private Text _txtMainItemName;
    [Bind] private Text _txtDesc;
    [Bind] private BoxContentsView _contents;
    [Bind] private Button _btnUse;

    private long _slotId;
    private int _count;
    private Action? _doneConfirm;

    /// <param name="doneConfirm">When boxes were opened.</param>
    public void Initialize(long slotId, RewardListItem.RewardListItemData box, Action? doneConfirm, Action? doneClose)
    {
        SetDoneClose(doneClose);
        (_slotId, _doneConfirm) = (slotId, doneConfirm);
        int most = MetaTableManager.ConstantRepository.GetInt("ConsumableBoxMaxUseCount");
        _count = Math.Min(box.Amount, most);
        _mainItem.UpdateView(box);
        _txtMainItemName.Value = UIUtils.RemoveRichTextColor(box.GetName());
        _txtDesc.Value = LocalText.GetStringFormat("Inventory_RandomBox_Desc", most);
        _btnUse.Text = LocalText.GetStringFormat("Inventory_RandomBox_Open", _count);
        if (!_contents.ShowRandomBox(box.MetaId)) Leave();
        else _rtView.Height = Math.Min(_rtView.Height + _contents.MissingHeight, LongestBoard);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnUse.Clicked += OnClick_Use;
    }

    private void OnClick_Use() =>
        GameService.Instance.NetworkHandler.Inventory.UseConsumableBoxAsync(NetworkHandler.TransactionId, _slotId, _count, OnUsed);

    /// <summary>What came out of the boxes is the player's, whether the popup is still there or not.</summary>
    private void OnUsed(ItemUseResponse answer)
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.Acquires);
        var popups = Manager;
        if (!IsGone) Close();
        if (popups != null && answer.Acquires is { Count: > 0 } gained) popups.OpenRewardPopup(UIUtils.GetRewardList(UIUtils.SumUp(gained)));
        _doneConfirm?.Invoke();
    }
}
