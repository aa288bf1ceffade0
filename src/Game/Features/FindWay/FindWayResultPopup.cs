using System.Collections;
using System.Globalization;
using Game.Services.Sounds;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Common;
using QvEngine;
using QvEngine.Input;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Features.FindWay;

/// <summary>What came of a game. The gauge fills once for each present, a touch shortens that, and then the presents are handed over.</summary>
public sealed class FindWayResultPopup : Popup
{
    [Bind] private Text _txtScore;
    [Bind] private Text _txtMaxScore;
    [Bind] private Text _txtMaxCombo;
    [Bind] private Text _txtRewardCount;
    [Bind] private GameObject _imgNewRecord;
    [Bind] private Button _btnConfirm;
    [Bind] private ProgressBar _sliderResult;
    [Bind] private float _sliderSpeed = 5;

    private PopupData _popupData = new();
    private Routine? _rewardRoutine;

    public void Initialize(PopupData popupData, Action confirm)
    {
        _popupData = popupData;
        IsWaitEscape = true;
        _txtScore.Value = Write(popupData.Score);
        _txtMaxScore.Value = Write(popupData.HighScore);
        _txtMaxCombo.Value = Write(popupData.MaxCombo);
        _imgNewRecord.SetActive(popupData.PrevHighScore < popupData.HighScore);
        _btnConfirm.SetClick(() =>
        {
            Close();
            confirm();
        });
        SetConfirm(false);
        _rewardRoutine = StartRoutine(StartResultEffect(Math.Min(popupData.RewardValue, popupData.MaxReward)));
    }

    protected override void OnFrame()
    {
        if (InputState.AnythingPressed && _rewardRoutine is { IsRunning: true }) ForceDone();
    }

    private IEnumerator StartResultEffect(float rewardValue)
    {
        int whole = (int)rewardValue;
        for (int count = 0; count <= whole; count++)
        {
            SetRewardCount(count);
            float goal = count < whole ? 1 : rewardValue - whole;
            for (float value = 0; value < goal; value += _sliderSpeed * Time.Delta)
            {
                _sliderResult.Jump(value);
                yield return null;
            }

            _sliderResult.Jump(goal);
            if (count < whole) SoundManager.Play_SoundClip("Sounds/Ingame/", "Gauge_progress_1_");
        }

        ShowGetReward();
    }

    private void ForceDone()
    {
        StopRoutine(_rewardRoutine);
        float rewardValue = Math.Min(_popupData.RewardValue, _popupData.MaxReward);
        SetRewardCount((int)rewardValue);
        _sliderResult.Jump(rewardValue - (int)rewardValue);
        ShowGetReward();
    }

    private void ShowGetReward()
    {
        SetConfirm(true);
        if (_popupData.ClearAcquires.Count > 0) GameService.Instance.PopupManager.OpenRewardPopup(UIUtils.GetRewardList(_popupData.ClearAcquires));
    }

    private void SetRewardCount(int rewardCount) =>
        _txtRewardCount.Value = string.Create(CultureInfo.InvariantCulture, $"+{rewardCount}/{_popupData.MaxReward}");

    private void SetConfirm(bool isReady) => _btnConfirm.Interactable = isReady;

    private static string Write(long number) => number.ToString("N0", CultureInfo.InvariantCulture);

    public sealed class PopupData
    {
        public long Score { get; init; }

        /// <summary>The best one, this game included.</summary>
        public long HighScore { get; set; }

        public long PrevHighScore { get; init; }

        /// <summary>How many presents the score is worth, with the part of the next one.</summary>
        public float RewardValue { get; init; }

        public int MaxCombo { get; init; }

        public int MaxReward { get; init; }

        public List<RewardItem> ClearAcquires { get; set; } = [];
    }
}
