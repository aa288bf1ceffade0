using System.Collections;
using Game.Battle.Effects;
using QvEngine;

namespace Game.Battle.Flow;

/// <content>Battles that must be over in time, or within some turns.</content>
public partial class IngameStageManager
{
    private const float CountdownSeconds = 10;

    private int _leftTurn;
    private int _lastTimeAttack;

    /// <summary>The last round whose time has run out.</summary>
    private int? _lateRound;
    private bool _isTurnProcessing;

    /// <summary>Whether the turns are used up.</summary>
    protected bool ExpiredLeftTurn => _leftTurn < 1;

    /// <summary>The server is waited for, and the player can do nothing.</summary>
    internal bool Networking { get; set; }

    private bool IsTimeUp => _lateRound == _round;

    protected void SetLeftTurn(int turn)
    {
        _leftTurn = turn;
        Show.ShowLeftTurn(turn);
    }

    /// <summary>Gives or takes turns.</summary>
    internal void AddLeftTurn(int add) => SetLeftTurn(Math.Max(0, _leftTurn + add));

    /// <summary>
    /// The battle is lost when the time runs out before a team has fallen. What the player has set going is still played out, and may win it.
    /// </summary>
    /// <param name="isRealTime">
    /// The clock runs on whatever the battle does. Otherwise it follows the battle's pace and rests while a skill rewrites the board or the server is waited for.
    /// </param>
    /// <param name="shownSeconds">From when on a real clock is to be seen.</param>
    internal void BeginTimeAttack(float limitSec, bool isRealTime = false, float shownSeconds = 0)
    {
        _lateRound = null;
        StartRoutine(TimeAttack(limitSec, isRealTime, shownSeconds, ++_lastTimeAttack));
    }

    internal void StopTimeAttack()
    {
        _lastTimeAttack++;
        Show.HideLimits();
    }

    private IEnumerator TimeAttack(float limitSec, bool isRealTime, float shownSeconds, int number)
    {
        int round = _round;
        float left = limitSec;
        var end = Setting.Now().AddSeconds(limitSec);
        while (left > 0)
        {
            if (round != _round || number != _lastTimeAttack) yield break;
            if (TeamManager.HasDeadTeam)
            {
                StopTimeAttack();
                yield break;
            }

            if (!isRealTime || left <= Math.Max(shownSeconds, CountdownSeconds)) Show.ShowLeftTime(left, !isRealTime || left > CountdownSeconds);
            yield return null;
            if (isRealTime) left = (float)(end - Setting.Now()).TotalSeconds;
            else if (!PuzzleProcessing && !_isTurnProcessing && !Networking) left -= Time.Delta;
        }

        _lateRound = round;
        Show.HideLimits();
        Show.SetTouch(BattleTouch.Nothing);
        SetPuzzleTouchMask(TouchMask.BattleState, enable: false);
        while (IsStillLate() && !(BattleState == eBattleState.CardTeamPhaseStart && _pendingTasks == 0)) yield return null;
        if (IsStillLate() && !TeamManager.HasDeadTeam) yield return FailBattle();

        // The last move may have won the wave, and the next one has time of its own.
        bool IsStillLate() => round == _round && number == _lastTimeAttack;
    }
}
