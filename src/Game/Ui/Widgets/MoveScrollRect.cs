using System.Collections;
using QvEngine;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>Shows one end of a list whose content has just changed, as soon as it is laid out.</summary>
public sealed class MoveScrollRect : Component
{
    public void MoveToTop(ScrollView view) => Move(view, 1);

    public void MoveToBottom(ScrollView view) => Move(view, 0);

    private void Move(ScrollView view, float position)
    {
        StopAllRoutines();
        StartRoutine(Cr_Move());

        IEnumerator Cr_Move()
        {
            yield return Wait.EndOfFrame;
            view.VerticalPosition = position;
        }
    }
}
