using System.Collections;
using System.Numerics;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvValues;

namespace Showings.Practice;

/// <summary>Gathers the light of one colour and strikes with all that has come.</summary>
public sealed class PracticeHero : PracticeFigure
{
    /// <summary>The sparks of one match arrive within this time, and make one blow.</summary>
    private const float GatherSeconds = 0.1f;
    private const float Eagerness = 1.5f;
    private const float LungeShare = 0.45f;

    [Bind] private Transform _stand;

    private int _power;
    private Color _color;
    private bool _isStriking;

    /// <param name="power">Below 0 it is a hit.</param>
    public override void Receive(int power, Color color)
    {
        Flash(color);
        if (power < 0)
        {
            PlayUnlessStriking("hit");
            return;
        }

        _power += power;
        _color = color;
        if (!_isStriking) StartRoutine(Strike());
    }

    public void Cast() => PlayUnlessStriking("skill");

    public void Cheer() => PlayUnlessStriking("win");

    private void PlayUnlessStriking(string animation)
    {
        if (!_isStriking) PlayOnce(animation);
    }

    private IEnumerator Strike()
    {
        _isStriking = true;
        while (_power > 0)
        {
            yield return Wait.Seconds(GatherSeconds);

            // What arrives between two waves is kept for the next one.
            if (Field.Target is var target && target == null) continue;
            PlayOnce("attack");
            var blow = Figure.Current()!;
            blow.TimeScale = Eagerness;
            float half = blow.Length / Eagerness / 2;
            var way = Transform.ToLocal(target.Transform.Position) * LungeShare;
            yield return _stand.MoveTo(way, half).SetEase(Ease.InOutCubic);

            target.Receive(_power, _color);
            _power = 0;
            yield return _stand.MoveTo(Vector2.Zero, half).SetEase(Ease.InOutQuad);
        }

        _isStriking = false;
    }
}
