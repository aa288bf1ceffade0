using System.Globalization;
using Game.Services.Sounds;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Levelups;

/// <summary>The player has a new level. It is a big number, and it brings presents.</summary>
public sealed class UserLevelupPopup : Popup<UserLevelupContent>
{
    [Bind] private Text _txtLevel;
    [Bind] private GameObject _goApBoard;
    [Bind] private Text _txtPrevAp;
    [Bind] private Text _txtCurrAp;
    [Bind] private GameObject _goRewards;
    [Bind] private ListView _rewards;
    [Bind] private ClipPlayer _animation;
    [Bind] private Button _btnCancel;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _txtLevel.Value = _content.UserLevel.ToString(CultureInfo.InvariantCulture);
        _goApBoard.SetActive(_content.ChangedAp != 0);
        _txtPrevAp.Value = _content.PrevAp.ToString(CultureInfo.InvariantCulture);
        _txtCurrAp.Value = _content.CurrAp.ToString(CultureInfo.InvariantCulture);
        _goRewards.SetActive(_content.RewardItemDatas.Count > 0);
        _rewards.Init<RewardListItem>(_content.RewardItemDatas.Count, (cell, index) => RewardCells.Show(cell, _content.RewardItemDatas[index]));
        _rewards.Refill();
        _animation.Play();
        SoundManager.PlayUISound(SoundManager.Efx.UserLevelUp);
    }

    /// <summary>It comes by itself, and the finger may still be tapping for the keys below it.</summary>
    public override void OnClick_Beside()
    {
        if (HasHadFirstLook) Close();
    }

    /// <summary>The first key ends the entrance.</summary>
    public override bool OnClick_Escape()
    {
        if (!_animation.IsPlaying()) return base.OnClick_Escape();
        _animation.JumpToEnd();
        return false;
    }

    protected override void OnStarted() => _btnCancel.Clicked += OnClick_Beside;
}
