using System.Collections;
using Game.Shell;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Stories.Lessons;

/// <summary>
/// Gives a lesson step by step. Whatever a script gets wrong, the lesson goes on with its next step or ends; and it ends once, also when its
/// scene goes.
/// </summary>
/// <typeparam name="TStep">A step of the script.</typeparam>
public abstract class TutorialPlayer<TStep> : Component where TStep : class
{
    /// <summary>A double tap must not pass over a sentence.</summary>
    private const float StepWaitTime = 0.3f;

    [Bind] private TutorialCover _cover;
    [Bind] private TutorialTalk _talk;

    private readonly Queue<TStep> _queue = [];
    private Action<string>? _onEndPlay;
    private string _resourceName = "";
    private double _deafUntil;
    private bool _isAdvancing;

    /// <summary>Whether the player has to answer a question first.</summary>
    protected static bool IsAsked =>
        GameService.Instance.PopupManager.GetTopPopup() is MessagePopup || GameService.Instance.GamePopupManager.GetTopPopup() is MessagePopup;

    protected TutorialCover Cover => _cover;

    protected TutorialTalk TalkView => _talk;

    /// <summary>What is shown now, or null between two steps.</summary>
    protected TStep? Current { get; private set; }

    /// <summary>Whether nothing else is to be seen first.</summary>
    protected virtual bool CanBegin => true;

    /// <summary>What is shown now and all that comes after it.</summary>
    protected IEnumerable<TStep> Left => Current is { } step ? _queue.Prepend(step) : _queue;

    /// <summary>Whether the step is over when the player has done what it shows. Otherwise words are over with a tap.</summary>
    protected bool WaitsForDeed { get; set; }

    /// <param name="resourceName">The name of the script, which is reported at the end.</param>
    /// <param name="steps">The first one is shown as soon as the lesson can begin, whatever it waits for.</param>
    /// <param name="end">Runs once, when the last step is over or the player wants no more.</param>
    public void Play(string resourceName, IEnumerable<TStep> steps, Action<string> end)
    {
        (_resourceName, _onEndPlay) = (resourceName, end);
        foreach (var step in steps) _queue.Enqueue(step);
        StartRoutine(CoPlay());
    }

    /// <summary>The player wants no more.</summary>
    [Bind]
    public void OnClickSkip() => End();

    protected override void OnCreated()
    {
        _cover.Tapped += OnCoverTapped;
        _cover.Clear();
        _cover.Shade = 0;
        _talk.Hide();
    }

    protected override void OnDestroyed() => End();

    /// <summary>A question of the game, such as one after a lost answer, goes before any lesson.</summary>
    protected override void OnFrame()
    {
        if (_cover.GameObject.ActiveSelf == IsAsked) _cover.GameObject.SetActive(!IsAsked);
    }

    /// <summary>Shows a step. One that cannot be shown is passed over.</summary>
    protected abstract void Show(TStep step);

    /// <summary>What a step waits for.</summary>
    protected abstract IEnumerator WaitFor(TStep step);

    protected virtual void Finish(TStep step) => _cover.Clear();

    protected abstract bool IsTalk(TStep step);

    /// <summary>Goes on with the next step.</summary>
    protected void Advance()
    {
        if (!_isAdvancing && _onEndPlay != null) StartRoutine(CoAdvance());
    }

    protected void End()
    {
        if (_onEndPlay is not { } end) return;
        _onEndPlay = null;
        _queue.Clear();
        FinishCurrent();
        end(_resourceName);
    }

    private IEnumerator CoPlay()
    {
        while (!CanBegin) yield return null;
        if (_queue.TryDequeue(out var first)) Begin(first);
        else End();
    }

    private IEnumerator CoAdvance()
    {
        _isAdvancing = true;
        FinishCurrent();
        if (!_queue.TryDequeue(out var next))
        {
            End();
            yield break;
        }

        yield return WaitFor(next);
        _isAdvancing = false;
        Begin(next);
    }

    private void Begin(TStep step)
    {
        Current = step;
        WaitsForDeed = false;
        _deafUntil = Time.UnscaledNow + StepWaitTime;
        try
        {
            Show(step);
        }
        catch (Exception fault)
        {
            Log.Error($"Lesson {_resourceName}", fault);
            Advance();
        }
    }

    private void FinishCurrent()
    {
        var step = Current;
        Current = null;
        if (step != null && _cover != null) Finish(step);
    }

    private void OnCoverTapped()
    {
        if (Time.UnscaledNow < _deafUntil || Current is not { } step) return;
        if (_talk.IsTyping) _talk.Complete();
        else if (IsTalk(step) && !WaitsForDeed) Advance();
    }
}
