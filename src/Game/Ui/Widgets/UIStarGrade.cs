using System.Collections;
using System.Numerics;
using Game.Services.Sounds;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Ui.Widgets;

/// <summary>The stars of a hero: golden ones from birth, red where it was promoted, purple once it is awake.</summary>
public sealed class UIStarGrade : Component
{
    private const float Gap = 0.12f;
    private const float Seconds = 0.28f;

    [Bind] private Image[] _stars = [];

    private int _shownStars;
    private int _promoteCount;

    /// <summary>Whether the stars are large enough for the finely drawn pictures.</summary>
    public bool IsBig { get; set; }

    public void SetActive(bool active) => GameObject.SetActive(active);

    public void SetStarGrade(int birthGrade, bool awaken, int promoteCount)
    {
        _promoteCount = promoteCount;
        _shownStars = awaken ? birthGrade : Math.Max(birthGrade, promoteCount);
        var (usual, promoted) = (Star(awaken ? "awaken" : "gold"), Star("promote"));
        for (int i = 0; i < _stars.Length; i++)
        {
            _stars[i].GameObject.SetActive(i < _shownStars);
            _stars[i].Sprite = i < promoteCount && !awaken ? promoted : usual;
        }
    }

    /// <summary>The stars spring up one after the other.</summary>
    public void StartStarAnim()
    {
        StopAllRoutines();
        StartRoutine(ShowOneByOne());
    }

    public void SetUIEffectModeInGroup(UIEffectMode mode = UIEffectMode.None)
    {
        foreach (var star in _stars) star.Effect = mode == UIEffectMode.GrayScale ? GreyEffect.Full : null;
    }

    protected override void OnHidden()
    {
        foreach (var star in _stars) star.Transform.Scale = Vector2.One;
    }

    private IEnumerator ShowOneByOne()
    {
        foreach (var star in _stars) star.Transform.Scale = Vector2.Zero;
        for (int i = 0; i < Math.Min(_shownStars, _stars.Length); i++)
        {
            _stars[i].Transform.ScaleTo(1, Seconds).SetEase(Ease.OutBack);
            SoundManager.PlayUISound(i < _promoteCount ? SoundManager.Efx.StarGradeOver : SoundManager.Efx.StarGrade);
            yield return Wait.Seconds(Gap);
        }
    }

    private Sprite? Star(string kind) => Sprites.Find($"star_{kind}{(IsBig ? "_big" : "")}");
}
