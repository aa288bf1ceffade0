using QvEngine.Routines;

namespace QvEngine;

/// <summary>The engine's side of a component's life: every hook is called here and in the frame loop, never without a guard.</summary>
public abstract partial class Component
{
    internal void Create()
    {
        if (WasCreated || IsDestroyed) return;
        WasCreated = true;
        try
        {
            OnCreated();
        }
        catch (Exception error)
        {
            Log.Error(this, nameof(OnCreated), error);
        }
    }

    internal void RefreshShown()
    {
        bool shown = WasCreated && IsActiveAndEnabled;
        if (shown == IsShown) return;
        IsShown = shown;
        if (!shown)
        {
            Hide();
            return;
        }

        FrameLoop.Enter(this);
        try
        {
            OnShown();
        }
        catch (Exception error)
        {
            Log.Error(this, nameof(OnShown), error);
        }
    }

    internal void EndLife()
    {
        if (IsShown)
        {
            IsShown = false;
            Hide();
        }

        RoutineScheduler.Forget(this);
        CancelTasks();
        if (!WasCreated) return;
        WasCreated = false;
        try
        {
            OnDestroyed();
        }
        catch (Exception error)
        {
            Log.Error(this, nameof(OnDestroyed), error);
        }
    }

    private void CancelTasks()
    {
        try
        {
            _lifetime?.Cancel();
        }
        catch (AggregateException error)
        {
            Log.Error(this, nameof(Lifetime), error);
        }
    }

    private void Hide()
    {
        FrameLoop.Leave(this);
        RoutineScheduler.StopAll(this);
        try
        {
            OnHidden();
        }
        catch (Exception error)
        {
            Log.Error(this, nameof(OnHidden), error);
        }
    }
}
