using QvEngine;

namespace Game.Ui.Widgets;

/// <summary>Lets a clip call a method of its own object, of those above it or of those below it. It does not matter whether anybody has the method.</summary>
public sealed class BroadCastAnimationEvent : Component
{
    public void SendMessage(string method) => GameObject.Send(method);

    public void SendMessageUpwards(string method) => GameObject.Send(method, reach: Reach.Parents);

    public void BroadcastMessage(string method) => GameObject.Send(method, reach: Reach.Children);
}
