using System.Globalization;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Battle.Repeat;

/// <summary>How long the troop fights alone, and when it stops. While it does, what it has won so far stands below.</summary>
public sealed class IngameRepeatBattleSettingPopup : Popup<RepeatBattleSettingContent>
{
    [Bind] private Transform _board;
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtDesc;
    [Bind] private Text _txtRepeatRequest;
    [Bind] private Image _imgRequest;
    [Bind] private Button _btnMinus10;
    [Bind] private Button _btnMinus1;
    [Bind] private Button _btnPlus1;
    [Bind] private Button _btnPlus10;
    [Bind] private Button _btnMax;
    [Bind] private Image[] _imgsCostIcon;
    [Bind] private Text _txtApHaveCount;
    [Bind] private Image _imgItem;
    [Bind] private Text _txtItemHaveCount;
    [Bind] private Button _btnUseItem;
    [Bind] private Text _txtFailStop;
    [Bind] private Toggle _tglStopOnFail;
    [Bind] private Toggle _tglVibrateOnFinished;
    [Bind] private GameObject _trRewards;
    [Bind] private Text _txtRepeatReward;
    [Bind] private ListView _rewards;
    [Bind] private Button _btnStart;
    [Bind] private Text _txtCostAmount;

    [Bind] private float _shortHeight;
    [Bind] private float _rewardHeight;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        var mode = _content.Mode;
        _txtTitle.Value = mode.Text("Campaign_Auto_Progress", "Common_Repeat_Battle");
        _txtDesc.Value = mode.Text("Campaign_Auto_Progress_Notice_Ap", "RepeatBattle_Popup_Body");
        _txtFailStop.Value = mode.Text("Campaign_Auto_Progress_Stop_Defeat", "RepeatBattle_Popup_Check_Defeat");
        _btnStart.Text = _content.IsRunning ? LocalText.GetString("Common_Btn_Approve") : mode.Text("Campaign_Auto_Progress_Start", "RepeatBattle_Popup_Btn_Start");
        _txtRepeatReward.Value = mode.Text("Campaign_Auto_Progress_Counting_Reward", "RepeatBattle_Popup_Reward_Count", _content.CurrentCount);
        _trRewards.SetActive(_content.IsRunning);
        var rewards = _content.RewardItemDatas;
        _rewards.Init<RewardListItem>(rewards.Count, (cell, index) => RewardCells.Show(cell, rewards[index]));
        _rewards.Refill();
        _imgRequest.GameObject.SetActive(mode.IsRoad);
        _board.Height = _shortHeight + (_content.IsRunning ? _rewardHeight : 0);
        var icon = AtlasService.GetItemSmallIcon(RepeatBattleSettingContent.Energy?.GetApIconName());
        foreach (var image in _imgsCostIcon) image.Sprite = icon;
        UpdateView();
    }

    protected override void OnStarted()
    {
        _btnUseItem.Clicked += () => _ = Hold(_content.OnClickItemUse);
        _btnStart.Clicked += () => _content.OnClickApply();
        _tglStopOnFail.Changed += isOn => _content.IsStopOnFail = isOn;
        _tglVibrateOnFinished.Changed += isOn => _content.IsVibrateOnResult = isOn;
        _btnMax.Clicked += () =>
        {
            _content.SetMax();
            UpdateView();
        };
        foreach (var (key, step) in new[] { (_btnMinus10, -10), (_btnMinus1, -1), (_btnPlus1, 1), (_btnPlus10, 10) })
        {
            key.Clicked += () =>
            {
                _content.Add(step);
                UpdateView();
            };
        }
    }

    protected override void OnShown() => DataManager.Ap.ApCountChanged += UpdateView;

    protected override void OnHidden() => DataManager.Ap.ApCountChanged -= UpdateView;

    private void UpdateView()
    {
        // The popup is shown a moment before it is filled for the first time.
        if (_content == null) return;
        string count = _content.AddRequestCount.ToString(CultureInfo.InvariantCulture);
        _txtRepeatRequest.Value = _content.Mode.IsRoad ? count : LocalText.GetStringFormat("RepeatBattle_Popup_Count", count);
        _txtCostAmount.Value = _content.Cost.ToString(CultureInfo.InvariantCulture);
        _txtApHaveCount.Value = RepeatBattleSettingContent.Energy?.GetApCountString() ?? "";
        var (refill, refills) = RepeatBattleSettingContent.Refill;
        _imgItem.Sprite = AtlasService.GetPriceLargeIcon(RewardType.Item, refill);
        _txtItemHaveCount.Value = UIUtils.ToMonetary(refills);
        _btnUseItem.LooksEnabled = refills > 0;
        _btnStart.LooksEnabled = _content.CanStart;
        _btnMinus1.Interactable = _btnMinus10.Interactable = _content.CanAdd(-1);
        _btnPlus1.Interactable = _btnPlus10.Interactable = _content.CanAdd(1);
        _tglStopOnFail.SetQuietly(_content.IsStopOnFail);
        _tglVibrateOnFinished.SetQuietly(_content.IsVibrateOnResult);
    }
}
