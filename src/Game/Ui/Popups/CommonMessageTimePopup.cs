using System.Collections;
using Game.Services;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Ui.Popups;

/// <summary>A message that confirms itself when its time is up.</summary>
public sealed class CommonMessageTimePopup : MessagePopup
{
    [Bind] private Text _txtTime;

    private string _timeDescription = "";
    private long _endTime;
    private Action? _timeUp;

    /// <param name="endTime">In Unix seconds.</param>
    public void Initialize(string title, string message, string timeDesc, string confirm, string cancel, long endTime, Action? doneConfirm, Action? doneCancel)
    {
        Initialize(title, message, confirm, cancel, doneConfirm, doneCancel, doneCancel);
        (_timeDescription, _endTime, _timeUp) = (timeDesc, endTime, doneConfirm);
        StopAllRoutines();
        StartRoutine(CountDown());
    }

    private IEnumerator CountDown()
    {
        while (Util.GetTimeS(_endTime) is var left && left > TimeSpan.Zero)
        {
            _txtTime.Value = _timeDescription + UIUtils.GetRemainingDateString(left);
            yield return Wait.RealSeconds(1);
        }

        Close();
        _timeUp?.Invoke();
    }
}
