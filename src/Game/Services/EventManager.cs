using QvEngine;

namespace Game.Services;

/// <summary>
/// Calls that a battle and its lessons send to whoever listens under the same name. A listener that fails does not keep the others from
/// hearing it. One that comes while a call goes round hears the next; one that has gone hears nothing any more.
/// </summary>
public sealed class EventManager
{
    private readonly Dictionary<EventClassType, Dictionary<string, List<Handler>>> _events = new()
    {
        [EventClassType.InGame] = [],
        [EventClassType.OutGame] = [],
    };

    /// <summary>Values that a call does not carry are "", the largest whole number and the largest fraction.</summary>
    public delegate void Handler(string strVal, long lVal, long lVal2, float fVal, float fVal2);

    public void AddEvent(EventClassType classType, string eventID, Handler eventAction)
    {
        var listeners = _events[classType];
        if (!listeners.TryGetValue(eventID, out var known)) listeners[eventID] = known = [];
        known.Add(eventAction);
    }

    /// <summary>Looks only in the first class that knows the name.</summary>
    public bool RemoveEvent(string eventID, Handler eventAction) =>
        _events.Values.Select(known => known.GetValueOrDefault(eventID)).FirstOrDefault(static listeners => listeners != null)?.Remove(eventAction) == true;

    /// <summary>At the end of a battle, so that nothing of it hears of the next.</summary>
    public void RemoveAllEvents(EventClassType classType) => _events[classType].Clear();

    public void FireEvent(
        string eventID, string strVal = "", long lVal = long.MaxValue, long lVal2 = long.MaxValue, float fVal = float.MaxValue, float fVal2 = float.MaxValue)
    {
        foreach (var known in _events.Values)
        {
            if (!known.TryGetValue(eventID, out var listeners)) continue;
            foreach (var listener in listeners.ToArray())
            {
                if (known.GetValueOrDefault(eventID)?.Contains(listener) != true) continue;
                try
                {
                    listener(strVal, lVal, lVal2, fVal, fVal2);
                }
                catch (Exception fault)
                {
                    Log.Error($"Event {eventID}", fault);
                }
            }
        }
    }

    /// <summary>The same with numbers alone.</summary>
    public void FireEvent(string eventID, long lVal, long lVal2 = long.MaxValue) => FireEvent(eventID, "", lVal, lVal2);
}
