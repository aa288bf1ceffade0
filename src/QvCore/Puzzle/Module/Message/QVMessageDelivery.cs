namespace QvCore.Puzzle.Module.Message;

/// <summary>
/// The message bus of one puzzle system. Sending only queues a packet; it is delivered at the end of the frame in which it is due,
/// so that a receiver never runs inside the step that sent it. A receiver that fails is reported, and those behind it still get the packet.
/// </summary>
/// <param name="clock">The time by which packets become due.</param>
/// <param name="reportError">Gets the text of every failure of a receiver.</param>
public sealed class QVMessageDelivery(IPuzzleClock clock, Action<string>? reportError = null)
{
    private readonly List<DelayPacket> _delayList = [];
    private readonly List<DelayPacket> _sendList = [];

    // The array is replaced, never changed: a receiver that comes or goes during a delivery counts from the next packet on.
    private Receiver[] _receivers = [];

    /// <summary>Whether a packet waits or a delivery is under way.</summary>
    public bool IsNeedToWait => _delayList.Count > 0 || _sendList.Count > 0;

    /// <summary>
    /// Gives the receiver every message of a class, or every message at all when the class is <see cref="QVMessagePacket"/>.
    /// Receivers are called in the order in which they registered.
    /// </summary>
    /// <returns>Ends the registration when it is disposed.</returns>
    public IDisposable RegistReceiver<TMessage>(Action<TMessage> receive)
        where TMessage : QVMessagePacket
    {
        var receiver = new Receiver<TMessage>(this, receive);
        _receivers = [.. _receivers, receiver];
        return receiver;
    }

    private void UnregistReceiver(Receiver receiver) => _receivers = Array.FindAll(_receivers, other => other != receiver);

    internal void Send(QVMessagePacket packet, float delay = 0) => _delayList.Add(new DelayPacket(packet, clock.Time + delay));

    /// <summary>Delivers what is due, the earliest first. What receivers send meanwhile waits for the next time, whatever its delay.</summary>
    internal void UpdateDelay()
    {
        if (_delayList.Count == 0) return;
        TakeDuePackets();
        DeliverSendList();
    }

    private void TakeDuePackets()
    {
        float now = clock.Time;
        int waiting = 0;
        for (int i = 0; i < _delayList.Count; i++)
        {
            DelayPacket packet = _delayList[i];
            if (packet.DueTime <= now) _sendList.Add(packet);
            else _delayList[waiting++] = packet;
        }

        _delayList.RemoveRange(waiting, _delayList.Count - waiting);
        StableSort.Sort(_sendList, static (a, b) => a.DueTime.CompareTo(b.DueTime));
    }

    /// <summary>Delivers every packet now, due or not, in the order of sending. What receivers send meanwhile is dropped.</summary>
    internal void SendImmediateOnAllList()
    {
        _sendList.AddRange(_delayList);
        DeliverSendList();
        _delayList.Clear();
    }

    private void DeliverSendList()
    {
        // By index: a receiver may set up a new board or release the puzzle, which drops the rest.
        for (int i = 0; i < _sendList.Count; i++) Deliver(_sendList[i].MsgPacket);
        _sendList.Clear();
    }

    private void Deliver(QVMessagePacket packet)
    {
        foreach (Receiver receiver in _receivers)
        {
            try
            {
                receiver.OnMessageProc(packet);
            }
            catch (Exception failure)
            {
                reportError?.Invoke($"{packet.GetType().Name}: {failure}");
            }
        }
    }

    /// <summary>Drops what has not been delivered yet, also in the middle of a delivery.</summary>
    internal void DropPackets()
    {
        _delayList.Clear();
        _sendList.Clear();
    }

    internal void Release()
    {
        _receivers = [];
        DropPackets();
    }

    /// <summary>A packet that waits for its time.</summary>
    private readonly record struct DelayPacket(QVMessagePacket MsgPacket, float DueTime);

    /// <summary>One registration.</summary>
    private abstract class Receiver(QVMessageDelivery bus) : IDisposable
    {
        public abstract void OnMessageProc(QVMessagePacket packet);

        public void Dispose() => bus.UnregistReceiver(this);
    }

    /// <inheritdoc cref="Receiver"/>
    private sealed class Receiver<TMessage>(QVMessageDelivery bus, Action<TMessage> receive) : Receiver(bus)
        where TMessage : QVMessagePacket
    {
        public override void OnMessageProc(QVMessagePacket packet)
        {
            if (packet is TMessage message) receive(message);
        }
    }
}
