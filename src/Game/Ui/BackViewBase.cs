using Game.Shell;
using Game.Stories;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui;

/// <summary>A view that the back key can close.</summary>
public abstract class BackViewBase : ContentViewBase
{
    /// <summary>While set, the back key is refused: a request or a step is under way that must not be left.</summary>
    [NotInLayout]
    public bool IsWaitEscape { get; set; }

    /// <summary>Runs at the next back key instead of the closing, once.</summary>
    [NotInLayout]
    public Action? EscapeCloseEvent { get; set; }

    /// <summary>Shows a content, and so do all parts that are made for it.</summary>
    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        var parts = new List<IContentPart>();
        GameObject.GetAllInChildren(parts);
        foreach (var part in parts)
            if (part.Fits(content)) part.OnInitialize(content);
    }

    /// <summary>The back key. Returns whether it did something.</summary>
    public virtual bool OnClick_Escape()
    {
        var lessons = GameService.Instance.TutorialManager;
        return !IsWaitEscape && !lessons.IsPlaying(TutorialType.OutGame) && !lessons.IsPlaying(TutorialType.InGame);
    }

    /// <summary>Goes a way on from here. Until its end the view refuses the back key and every further way: a double tap opens one screen.</summary>
    public async Task Hold(Func<Task> way)
    {
        if (IsWaitEscape) return;
        IsWaitEscape = true;
        try
        {
            await way();
        }
        catch (Exception fault)
        {
            Log.Error($"A way on from {GetType().Name}", fault);
        }
        finally
        {
            IsWaitEscape = false;
        }
    }

    /// <summary>Takes the next back key's own action, if one is set, and runs it.</summary>
    protected bool RunEscapeCloseEvent()
    {
        if (EscapeCloseEvent is not { } action) return false;
        EscapeCloseEvent = null;
        action();
        return true;
    }
}
