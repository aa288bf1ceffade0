using System.Numerics;
using Game.Ui;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.FleaMarkets.Lane;

/// <summary>Somebody on the lane. Whatever is asked of them is done one after the other.</summary>
public abstract class FleaMarketNPCBase : ContentViewBase
{
    /// <summary>How far from the middle of the lane a bubble may hang, so that its words stay on the screen.</summary>
    private const float BubbleReach = 204;

    private static readonly string[] ActNames = ["idle", "walk", "talk", "wait_special", "solicit", "bored", "drowse", "exhausted", "commission"];

    [Bind] private SkeletonGraphic _skeletonView;
    [Bind] private Transform _trMessageBox;
    [Bind] private Text _txtMessage;

    private readonly Queue<FleaMarketNPCActionProcess> _qProcess = [];
    private FleaMarketNPCActionProcess? _currentProcess;

    public enum ActType
    {
        Idle,
        Walk,
        Talk,
        Wait,
        Solicit,
        Bored,
        Drowse,
        Exhausted,
        Commission,
    }

    [NotInLayout]
    public Vector2 Place
    {
        get => Transform.AnchoredPosition;
        set => Transform.AnchoredPosition = value;
    }

    protected SkeletonGraphic Figure => _skeletonView;

    /// <summary>The animation that shows it, "" for none.</summary>
    public static string GetActName(ActType act) => ActNames.ElementAtOrDefault((int)act) ?? "";

    /// <param name="done">After one round, unless something else took its place.</param>
    public virtual void PlayAnimation(ActType act, bool loops = true, Action? done = null) => _skeletonView.Play(GetActName(act), loops, 0, done);

    public void AddWalkProcess(Vector2 position, Action? nextAction = null) => _qProcess.Enqueue(new FleaMarketNPCWalkProcess(this, position, nextAction));

    public void AddWaitProcess(float seconds, Action? nextAction = null) => _qProcess.Enqueue(new FleaMarketNPCWaitProcess(this, seconds, nextAction));

    /// <summary>Forgets all that was asked.</summary>
    public void ClearProcess()
    {
        _qProcess.Clear();
        _currentProcess = null;
        HideMessage();
    }

    public void LookLeft() => _skeletonView.IsFlipped = true;

    public void LookRight() => _skeletonView.IsFlipped = false;

    /// <summary>Straight up or down keeps the face where it is.</summary>
    public void LookAlong(float way)
    {
        if (way != 0) _skeletonView.IsFlipped = way < 0;
    }

    public void ShowMessage(string text)
    {
        _txtMessage.Value = text;
        _trMessageBox.GameObject.SetActive(text.Length > 0);
        _trMessageBox.AnchoredPosition = _trMessageBox.AnchoredPosition with { X = Math.Clamp(Place.X, -BubbleReach, BubbleReach) - Place.X };
    }

    public void HideMessage() => _trMessageBox.GameObject.SetActive(false);

    protected void AddTalkProcess(string text, ActType act, float seconds, Action? nextAction) =>
        _qProcess.Enqueue(new FleaMarketNPCWaitProcess(this, seconds, nextAction, text, act));

    protected override void OnFrame()
    {
        if (_currentProcess is not { } process)
        {
            if (_qProcess.TryDequeue(out _currentProcess)) _currentProcess.StartProcess();
            return;
        }

        // What follows may already ask for something else.
        if (!process.UpdateProcess()) return;
        _currentProcess = null;
        process.EndProcess();
    }
}
