/*
 * Judges the player's taps and keeps score, combo and the stampede. A right answer runs through
 * Correct, which counts the combo, adds points, moves the queue on and then feeds the stampede; a
 * wrong one ends the combo and locks the buttons for a while. The stampede is on as long as
 * _feverMinimi is set, and it ends by count here or by time in the clock routine. ResetScore has
 * to run before each game, and it needs the table data.
 */
using Game.Services.Sounds;
using QvEngine;
using QvMetaTable.Defines;

namespace Game.Features.FindWay;

/// <content>Taps, points, and the stampede: for a while everybody is of one kind, and the clock stands still.</content>
public sealed partial class FindWayContent
{
    private const int PointsPerCombo = 10;
    /// <summary>
    /// One below zero, so the first right answer brings the combo to 0 and is worth the plain 10
    /// points.
    /// </summary>
    private const int NoCombo = -1;

    private MinimiState _minimiState;
    private int _currentScore;
    private long _highestScore;
    private long _prevHighestScore;
    private int _currentCombo;
    private int _maxCombo;
    private double _lockedUntil;

    private FindWayInfo.MinimiData? _feverMinimi;
    private float _currentLeftFeverTime;
    private int _feverTimeCount;
    private int _feverTimeMinimiCount;

    public int CurrentScore => _currentScore;

    private bool IsFeverTime => _feverMinimi != null;

    private void ResetScore()
    {
        (_minimiState, _currentScore, _currentCombo, _maxCombo, _lockedUntil) = (MinimiState.Two, 0, NoCombo, 0, 0);
        (_feverMinimi, _feverTimeCount, _currentLeftTime) = (null, 0, MetaData.PlayTimeSecond);
    }

    /// <summary>The player sends the first in the queue to one of the sides.</summary>
    internal void OnClick_DirectionButton(DirectionType type)
    {
        if (_gameState != GameState.Playing || _isPause || _findWayInfo == null || Time.UnscaledNow < _lockedUntil) return;
        _logInputCount++;
        if (type == _findWayInfo.GetDirectionType(_findWayInfo.CenterMinimi[0])) Correct(_findWayInfo, type);
        else Incorrect();
    }

    private void Correct(FindWayInfo info, DirectionType type)
    {
        _logCorrectCount++;
        SoundManager.PlayUISound(SoundManager.Efx.MiniGameSuccess);
        _maxCombo = Math.Max(_maxCombo, ++_currentCombo);
        if (_currentCombo > 0) Board.ShowCombo(_currentCombo);
        AddScore(info);
        Board.AddNextCenterMinimi(info.AddNextCenterMinimi(_feverMinimi), type);
        // Comes after the queue has moved on, so a stampede that starts now changes the queue as
        // this answer left it.
        AddFeverCount(info);
        if (_currentScore > _highestScore)
        {
            _highestScore = _currentScore;
            Board.SetHighestScore(_highestScore);
        }

        Board.ShowCorrectEffect(IsFeverTime);
    }

    private void Incorrect()
    {
        SoundManager.PlayUISound(SoundManager.Efx.MiniGameFail);
        // A miss costs the combo and some time but no points, and leaves the stampede's count
        // alone.
        _currentCombo = NoCombo;
        float seconds = MetaTableManager.ConstantRepository.GetFloat(ConstantKeys.MiniGameFindWayFailControlSecond);
        _lockedUntil = Time.UnscaledNow + seconds;
        Board.ShowInCorrectEffect(seconds);
    }

    /// <summary>More points bring more people to the sides, one pair at a time.</summary>
    private void AddScore(FindWayInfo info)
    {
        // Combos of 0, 1 and 2 give 10, 20 and 30 points, so three right answers in a row make 60.
        _currentScore += PointsPerCombo * (_currentCombo + 1);
        Board.SetCurrentScore(_currentScore);
        // A score equal to a limit already belongs to the higher state.
        var state = _currentScore < MetaData.FourMinimiAppearPoint ? MinimiState.Two : _currentScore < MetaData.SixMinimiAppearPoint ? MinimiState.Four : MinimiState.Six;
        if (state == _minimiState) return;
        _minimiState = state;
        if (info.AddRandomSideMinimi()) Board.AddSideMinimi(info);
    }

    /// <summary>The answer that starts a stampede is its first one.</summary>
    private void AddFeverCount(FindWayInfo info)
    {
        if (!IsFeverTime)
        {
            Board.SetFeverTimeCount((float)++_feverTimeCount / MetaData.FeverTimeGoal);
            if (_feverTimeCount < MetaData.FeverTimeGoal) return;
            StartFeverTime(info);
        }

        // With a value of 10, the starting answer and nine more end the stampede, unless its time
        // runs out first.
        if (++_feverTimeMinimiCount >= MetaData.FeverTimeMinimiValue) OnEndFeverTime();
    }

    private void StartFeverTime(FindWayInfo info)
    {
        (_feverTimeMinimiCount, _feverTimeCount, _currentLeftFeverTime) = (0, 0, MetaData.FeverTimeSecond);
        int unchanged = MetaTableManager.ConstantRepository.GetInt(ConstantKeys.MiniGameFindWayFeverAppearMinimiIntervalValue);
        _feverMinimi = info.ChangeFeverCenterMinimi(unchanged);
        Board.StartFeverTime(_feverMinimi, unchanged);
        SoundManager.PlayUISound(SoundManager.Efx.MiniGameFeverStart);
        PlayFeverBGM();
    }

    private void OnEndFeverTime()
    {
        // Clearing this also lets the game's clock run again.
        _feverMinimi = null;
        Board.EndFeverTime();
        PlayNormalBGM();
    }
}
