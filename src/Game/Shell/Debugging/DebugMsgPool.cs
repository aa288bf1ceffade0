using QvEngine;

namespace Game.Shell.Debugging;

/// <summary>The rows of the console. When all are shown, the oldest is used again.</summary>
public sealed class DebugMsgPool
{
    private readonly Queue<UILogMsg> _msgs = new();

    public DebugMsgPool(int maxCnt, UILogMsg slot)
    {
        for (int i = 0; i < maxCnt; i++) _msgs.Enqueue(i == 0 ? slot : slot.Copy(slot.GameObject.Parent));
        Reset();
    }

    /// <summary>A row at the lower end of the list.</summary>
    public UILogMsg Get()
    {
        // The rows stand in the order of the queue, and those that are shown are always its first ones.
        foreach (var row in _msgs)
        {
            if (row.GameObject.ActiveSelf) continue;
            row.GameObject.SetActive(true);
            return row;
        }

        var oldest = _msgs.Dequeue();
        oldest.GameObject.MoveToFront();
        _msgs.Enqueue(oldest);
        return oldest;
    }

    public void Reset()
    {
        SetBGColorAll(false);
        foreach (var row in _msgs) row.GameObject.SetActive(false);
    }

    public void SetBGColorAll(bool enable)
    {
        foreach (var row in _msgs) row.SetBGColor(enable);
    }
}
