using System.Globalization;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Guilds;

/// <summary>A step of the daily puzzle's rewards: what it pays, how many blocks it takes, and its light on the scale.</summary>
public sealed class GuildAttendencePerBlockRewardListItem : ListItem<GuildAttendencePerBlockRewardListItem.GuildAttendencePerBlockRewardListItemData>
{
    [Bind] private GameObject _go;
    [Bind] private RewardListItem _reward;
    [Bind] private Text _txtBlockCount;
    [Bind] private GameObject _goDotOn;
    [Bind] private GameObject _goGaugeStart;
    [Bind] private GameObject _goGaugeStartOn;
    [Bind] private GameObject _goGaugeRightBg;
    [Bind] private GameObject _goGaugeRightOn;
    [Bind] private GameObject _goCanGet;
    [Bind] private GameObject _goRewarded;
    [Bind] private GameObject? _goRewardFx;

    public enum IndexPosition
    {
        Middle,
        First,
        Last,
    }

    public GuildAttendencePerBlockRewardListItemData? RewardPerBlockData => Data as GuildAttendencePerBlockRewardListItemData;

    protected override void Show(GuildAttendencePerBlockRewardListItemData data)
    {
        bool isStep = data.BlockCount >= 1 && !data.IsDummyData;
        _go.SetActive(isStep);
        if (!isStep) return;
        RewardCells.Show(_reward, data.RewardData);
        _txtBlockCount.Value = data.BlockCount.ToString(CultureInfo.InvariantCulture);
        SetGuageOnOff(data.Reached);
        _goGaugeStart.SetActive(data.Position == IndexPosition.First);
        _goGaugeStartOn.SetActive(data.Reached);
        SetGaugeRight(data.Position != IndexPosition.Last);
        SetRewardState(data.Reached && data.Completed);
    }

    /// <summary>Also plays the effect of the reward that was given.</summary>
    public void UpdateViewAfterReward(ListItemData listItemData)
    {
        UpdateView(listItemData);
        TurnRewardFx(RewardPerBlockData is { Reached: true, Completed: true });
    }

    public void SetGuageOnOff(bool on)
    {
        _goDotOn.SetActive(on);
        _goCanGet.SetActive(RewardPerBlockData is { } data && data.Index == data.LastReachedIndex);
        _goGaugeRightOn.SetActive(RewardPerBlockData is { } step && step.Index < step.LastReachedIndex);
    }

    public void SetGaugeRight(bool on) => _goGaugeRightBg.SetActive(on);

    public void SetRewardState(bool isRewarded) => _goRewarded.SetActive(isRewarded);

    public void TurnRewardFx(bool on)
    {
        if (_goRewardFx != null) _goRewardFx.SetActive(on);
    }

    public sealed class GuildAttendencePerBlockRewardListItemData : ListItemData
    {
        public RewardListItem.RewardListItemData? RewardData { get; set; }

        public int BlockCount { get; set; }

        public bool Reached { get; set; }

        public IndexPosition Position { get; set; }

        /// <summary>The day's puzzle is done, and what was reached is paid.</summary>
        public bool Completed { get; set; }

        /// <summary>It keeps room at an end of the scale.</summary>
        public bool IsDummyData { get; set; }

        /// <summary>The place of the last step that was reached, in the same list.</summary>
        public int LastReachedIndex { get; set; } = INVALID_INDEX;
    }
}
