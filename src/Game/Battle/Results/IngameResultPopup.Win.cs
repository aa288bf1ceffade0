using System.Collections;
using Game.Services.Sounds;
using Game.Ui;
using Game.Ui.Rows.Rewards;
using QvApiModels.Common;
using QvApiModels.Hero;
using QvApiModels.Member;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Battle.Results;

/// <content>The battle is won.</content>
public sealed partial class IngameResultPopup
{
    private const float ExpDelay = 1.6f;
    private const float ExpTime = 0.4f;
    private const float ReasonDelay = 2;

    [Bind] private ListView _scrollRewardList;

    /// <summary>The same with smaller pictures: every star of a floor brings something, too.</summary>
    [Bind] private ListView _floorRewardList;
    [Bind] private Text[] _txtsLevel;
    [Bind] private ProgressBar[] _imgsExp;
    [Bind] private GameObject _trTowerUI;
    [Bind] private Image _star1;
    [Bind] private Image _star2;
    [Bind] private Image _star3;
    [Bind] private Text[] _txtGoals;
    [Bind] private Transform _sheet;

    /// <summary>Of the sheet, where stars take a part of it and the prizes fill more than a row.</summary>
    [Bind] private float _floorHeight;

    private List<RewardListItem.RewardListItemData> _rewardItemDatas = [];
    private ListView _rewards = null!;
    private Action? _addEventToLobby;

    /// <summary>The player does not want to wait for numbers.</summary>
    private bool _isHurried;

    /// <summary>Something else is still to be seen. Until then the ways on stay closed.</summary>
    [NotInLayout]
    public bool HasMoreToShow { get; set; }

    private Image[] Stars => [_star1, _star2, _star3];

    /// <summary>The player's level, and behind the point how far the next one is.</summary>
    public static float GetUserLevelAndFillAmount(User user)
    {
        int level = user.Level;
        int needed = MetaTableManager.UserLevelRepository.GetExpToNext(level);
        return level + (needed > 0 ? Math.Min((float)user.Exp / needed, 1) : 1);
    }

    public void SetClearView(GameMode gameMode, List<RewardItem>? clearRewardItems, int stageId, int nextStageId)
    {
        Play("Ingame_Result_Win");
        SoundManager.PlayResultMusic();
        GameObject.SetActive(true);
        _transLose.SetActive(false);
        _transWin.SetActive(true);
        _rewardItemDatas = UIUtils.GetRewardList(clearRewardItems);
        bool isFloor = gameMode == GameMode.Challenge_Tower;
        _scrollRewardList.GameObject.SetActive(!isFloor);
        _floorRewardList.GameObject.SetActive(isFloor);
        _rewards = isFloor ? _floorRewardList : _scrollRewardList;
        _rewards.Init<RewardListItem>(_rewardItemDatas.Count, UpdateRewardScrollItem);
        _rewards.Refill();
        ShowWaysOn(gameMode, stageId, nextStageId);
        if (_rewardItemDatas.Count > 0) StartRoutine(ShowReasons());
    }

    /// <summary>The three conditions of a floor of the tower.</summary>
    public void SetClearStars(bool condition1, bool condition2, bool condition3)
    {
        _trTowerUI.SetActive(true);
        if (_rewardItemDatas.Count > _floorRewardList.Columns) _sheet.SizeDelta = _sheet.SizeDelta with { Y = _floorHeight };
        (_star1.Enabled, _star2.Enabled, _star3.Enabled) = (condition1, condition2, condition3);
    }

    /// <summary>What the stars of this floor were for.</summary>
    public void SetStarGoals(int floorId)
    {
        if (MetaTableManager.TowerRepository.Get(floorId) is not { } floor) return;
        int[] goals = [floor.ConditionVictory1, floor.ConditionVictory2, floor.ConditionVictory3];
        for (int i = 0; i < goals.Length; i++)
            _txtGoals[i].Value = MetaTableManager.TowerConditionsVictoryRepository.Get(goals[i]) is { } goal ? UIUtils.GetVictoryConditionDescription(goal) : "";
    }

    /// <summary>The better the win, the louder its title, and the larger who celebrates it.</summary>
    public void SetWinSpine(IReadOnlyList<HeroInventoryUnitWithCostume> heroes, int starCount)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(starCount);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(starCount, 3);
        switch (starCount)
        {
            case 3:
                _spineWin.SetPerfectWinSpine(heroes[Chance.Range(0, heroes.Count)]);
                _title.SetPerfectWinTitle();
                break;
            case 2:
                _spineWin.SetNormalWinSpine();
                _title.SetNormalWinTitle();
                break;
            default:
                _spineWin.SetCloseWinSpine();
                _title.SetNarrowWinTitle();
                break;
        }
    }

    /// <summary>Counts up what the battle has taught the player. Then the ways on open.</summary>
    public void SetUserExp(float beforeLvAmount, float nextLvAmount, Action? done) => StartRoutine(CountExp(beforeLvAmount, nextLvAmount, () =>
    {
        done?.Invoke();
        StartRoutine(OpenToTouches());
    }));

    [Bind] private void Star1Sound() => LandStar(_star1);

    [Bind] private void Star2Sound() => LandStar(_star2);

    [Bind] private void Star3Sound() => LandStar(_star3);

    private static void LandStar(Image star)
    {
        star.GameObject.SetActive(true);
        if (star.Enabled) Play("Ingame_Result_Get_Star");
    }

    private void UpdateRewardScrollItem(RewardListItem item, int index)
    {
        if (index >= _rewardItemDatas.Count) return;
        _rewardItemDatas[index].Index = index;
        item.UpdateView(_rewardItemDatas[index]);
        item.ClickEvent = RewardCells.Explain;
    }

    private IEnumerator ShowReasons()
    {
        yield return Wait.Seconds(ReasonDelay);
        for (int i = 0; i < _rewardItemDatas.Count; i++)
        {
            var row = _rewards.RowAt<RewardListItem>(i);
            if (row != null) row.ShowReasonItemFx();
            // Scrolled to later, it is what it became.
            _rewardItemDatas[i].ReasonItemFx = true;
        }
    }

    private IEnumerator CountExp(float before, float next, Action done)
    {
        ShowExp(before);
        if (before != next)
        {
            for (float waited = 0; waited < ExpDelay && !_isHurried; waited += Time.Delta) yield return null;
            for (float run = 0; run < ExpTime && !_isHurried; run += Time.Delta)
            {
                yield return null;
                ShowExp(before + ((next - before) * Math.Clamp(run / ExpTime, 0, 1)));
            }

            ShowExp(next);
        }

        while (HasMoreToShow) yield return null;
        done();
    }

    private void ShowExp(float value)
    {
        // On the last level the bar stays full.
        int level = Math.Min((int)MathF.Floor(value), DataManager.User.User!.Level);
        string text = UIUtils.ToLevelString(level);
        foreach (var label in _txtsLevel) label.Value = text;
        foreach (var bar in _imgsExp) bar.Value = value - level;
    }
}
