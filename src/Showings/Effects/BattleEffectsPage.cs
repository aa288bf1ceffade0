/*
 * Plays the shows listed in _shows one after another, without end. Play splits an entry, picks
 * caster and targets, loads the effect and finds the function that holds its parts. The parts then
 * reach Place in one of two ways: through events of the caster's animation, or at the function's
 * own moments when there is no movement. Place puts a copy of the part's template on the layer or
 * sends it flying, and hit data also strikes the enemies. The fields for caster, targets and
 * function hold the running show, so events and delayed calls see whatever Play set last.
 */
using System.Collections;
using System.Numerics;
using Game.Battle.Effects;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvValues;

namespace Showings.Effects;

/// <summary>A page of the gallery: a fight in which one skill follows the other, each with its effect, its blows and its numbers.</summary>
public sealed class BattleEffectsPage : Component
{
    private const string Folder = "Fx/Skill/";
    private const float PauseSeconds = 0.35f;
    private const float DefaultSeconds = 1.4f;
    private const float SleepSeconds = 1.5f;
    private const float FadeSeconds = 0.4f;

    /// <summary>The first <see cref="_heroCount"/> of them are friends.</summary>
    [Bind] private SkeletonGraphic[] _fighters;
    [Bind] private int _heroCount = 5;
    [Bind] private GameObject _layer;
    [Bind] private GameObject _numbers;
    [Bind] private Text _caption;

    /// <summary>
    /// "CASTER/MOVEMENT/EFFECT/TARGETS", where each digit of the targets is one of the fighters. The figure's events call the effect's parts;
    /// without a movement the effect's own clip does. Behind it "/fall" says that the targets have had enough, "/spell" that it does no damage.
    /// </summary>
    [Bind] private string[] _shows = [];

    /// <summary>
    /// This and the four fields below belong to the running show; Play sets them anew before
    /// anything moves.
    /// </summary>
    private SkeletonGraphic? _caster;
    private SkeletonGraphic[] _targets = [];
    private FxFunction? _function;
    private bool _isLastBlow;
    private bool _hurts;

    protected override void OnCreated()
    {
        // Subscribed once for all fighters; OnHappened sorts out whose event counts.
        foreach (var fighter in _fighters) fighter.Happened += (entry, happening) => OnHappened(fighter, entry, happening);
    }

    protected override void OnShown() => StartRoutine(Repeat());

    private IEnumerator Repeat()
    {
        while (true)
        {
            foreach (string show in _shows) yield return Play(show.Split('/'));
        }
    }

    private IEnumerator Play(string[] show)
    {
        _caption.Value = show[2];
        // One digit names one fighter: '6' - '0' is 6. In "0/skill/NAME/56/fall" fighter 0 attacks
        // 5 and 6, and both fall.
        var caster = _caster = _fighters[show[0][0] - '0'];
        _targets = [.. show[3].Select(digit => _fighters[digit - '0'])];
        // Just the last part is looked at, here and in the next line, so a show can end in "fall"
        // or "spell" but not have both.
        _isLastBlow = show is [.., "fall"];
        _hurts = show is not [.., "spell"];
        // A missing layout is allowed: the movement still plays, but without a function no part is
        // placed and no blow lands.
        GameObject? effect = LayoutLibrary.Has(Folder + show[2]) ? LayoutLibrary.Load(Folder + show[2]).Create(_layer) : null;
        _function = effect == null ? null : Find(effect, IsHero(caster) ? "Card" : "Field");
        float seconds = DefaultSeconds;
        if (show[1].Length > 0)
        {
            caster.Play(show[1], loops: false);
            caster.Queue("idle");
            // A movement decides how long its show lasts; without one DefaultSeconds stays.
            seconds = caster.Current()!.Length;
        }
        else if (_function != null)
        {
            foreach (var (at, data) in _function.Moments) CallLater(at, () => Place(data));
        }

        // The longer pause leaves time for the fall. A show of 1.4 seconds then takes 2.9; a
        // target struck at 1.0 begins to fade at 2.5 and is gone at 2.9, just as Rise brings it
        // back.
        yield return Wait.Seconds(seconds + (_isLastBlow ? SleepSeconds : PauseSeconds));
        if (_isLastBlow)
            foreach (var target in _targets) Rise(target);

        // The copies that Show and Shoot made hang on the layer and not on the effect, so they are
        // not removed here.
        if (effect != null) effect.Destroy();
    }

    /// <summary>
    /// Looks at direct children and stops at the first with that name.
    /// </summary>
    private static FxFunction? Find(GameObject effect, string part)
    {
        foreach (var child in effect.Children)
            if (child.Name == part) return child.Get<FxFunction>();
        return null;
    }

    private bool IsHero(SkeletonGraphic fighter) => Array.IndexOf(_fighters, fighter) < _heroCount;

    private void OnHappened(SkeletonGraphic fighter, TrackEntry entry, SkeletonEvent happening)
    {
        // The caster also idles and may be struck in other shows, so events count only from its
        // "attack" or "skill" clip, and only if the function knows their name.
        if (fighter == _caster && _function != null && entry.Animation is { Name: "attack" or "skill" } && _function.Find(happening.Name) is { } data) Place(data);
    }

    private void Place(FxData data)
    {
        if (_caster == null) return;
        if (data is FxShootData shot)
        {
            // A shot flies to every target or to the first alone, so the show must name at least
            // one target. The return below keeps a shot from being docked or striking; blows need
            // hit data.
            foreach (var target in shot.TargetDockerType == DockerType.Target_Alives ? _targets : _targets[..1]) Shoot(shot, _caster, target);
            return;
        }

        switch (data.DockerType)
        {
            case DockerType.Caster: Show(data, PlaceOf(_caster, data.SubDockerType), _caster); break;
            // These appear once in the middle of the layer, with no fighter whose size could
            // enlarge them.
            case DockerType.Center or DockerType.Team_Target or DockerType.Team_Caster: Show(data, _layer.Transform.Position, null); break;
            default:
                foreach (var target in _targets) Show(data, PlaceOf(target, data.SubDockerType), target);
                break;
        }

        if (data is not FxHitData || !_hurts) return;
        // Only the other side is hurt. With five heroes, caster 0 strikes target 5 but not target
        // 3, though the effect is shown on both.
        foreach (var target in _targets)
            if (IsHero(target) != IsHero(_caster)) Strike(target);
    }

    private void Strike(SkeletonGraphic target)
    {
        target.SetDark(new Color(0.7f, 0.16f, 0.1f), 0.12f, fades: true);
        if (_isLastBlow) Fall(target);
        else Reel(target);
        var number = _numbers.Copy(_layer);
        // The random shift sideways keeps the numbers of quick blows from lying exactly on each
        // other.
        number.Transform.Position = PlaceOf(target, SubDockerType.Center) + new Vector2(Chance.Range(-12f, 12f), 40);
        number.SetActive(true);
    }

    private static void Reel(SkeletonGraphic target)
    {
        // The hit has track 1 to itself, so it does not replace what the figure plays on its main
        // track. Without mixing it starts at once, and the queued fade gives the figure back
        // smoothly.
        if (target.Play("hit", loops: false, track: 1) is { } blow) blow.MixSeconds = 0;
        target.QueueFadeOut(1, 0.1f);
    }

    private void Fall(SkeletonGraphic target)
    {
        if (target.Play("fall", loops: false) is { } fall) fall.MixSeconds = 0;
        // The target's position is read when the call runs, 0.6 seconds after the blow.
        CallLater(0.6f, () => LayoutLibrary.Load("Fx/fx_ingame/fx_death/fx_death_hero").Create(_layer).Transform.Position = target.Transform.Position);
        CallLater(SleepSeconds, () => target.FadeTo(0, FadeSeconds));
    }

    /// <summary>
    /// Undoes Fall, both its pose and its fading, so that the next show finds the fighter standing.
    /// </summary>
    private static void Rise(SkeletonGraphic target)
    {
        target.Play("idle");
        target.FadeTo(1, FadeSeconds);
    }

    private void Show(FxData data, Vector2 place, SkeletonGraphic? on)
    {
        if (data.FxTemplate == null) return;
        var shown = data.FxTemplate.Copy(_layer);
        shown.Transform.Position = place + data.Threshold;
        // A fighter larger than 1.1 gets an effect 1.3 times as large, whatever its exact scale.
        if (on != null && on.Transform.Scale.X > 1.1f) shown.Transform.Scale *= 1.3f;
        shown.SetActive(true);
    }

    private void Shoot(FxShootData shot, SkeletonGraphic caster, SkeletonGraphic target)
    {
        if (shot.FxTemplate == null) return;
        // The threshold shifts the start alone; the aim is the target's own point.
        Vector2 from = PlaceOf(caster, shot.SubDockerType) + shot.Threshold, to = PlaceOf(target, shot.SubDockerType);
        var flying = shot.FxTemplate.Copy(_layer);
        flying.Transform.Position = from;
        // The angle counts from the right: a target 100 to the right and 100 higher gives 45
        // degrees, so a template has to point right.
        flying.Transform.Rotation = float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X));
        flying.SetActive(true);
        // A distance measured in Position is added to AnchoredPosition, so both must have the same
        // scale. The copy removes itself on arrival.
        flying.Transform.MoveTo(flying.Transform.AnchoredPosition + to - from, shot.Duration).SetEase(Ease.Linear).OnComplete(flying.Destroy);
    }

    /// <summary>
    /// Bottom is the fighter's own position. Any other point means the middle height of its "box",
    /// straight above that position, or the position itself if there is no such box.
    /// </summary>
    private static Vector2 PlaceOf(SkeletonGraphic fighter, SubDockerType point)
    {
        if (point == SubDockerType.Bottom) return fighter.Transform.Position;
        return fighter.TryGetBox("box", out var box) ? fighter.Transform.ToWorld(new Vector2(0, box.Center.Y)) : fighter.Transform.Position;
    }
}
