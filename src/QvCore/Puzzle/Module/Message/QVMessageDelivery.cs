namespace QvCore.Puzzle.Module.Message;

/// <summary>
/// The message bus of one puzzle system. Sending only queues a packet; it is delivered at the end of the frame in which it is due,
/// so that a receiver never runs inside the step that sent it.
/// </summary>
public sealed class QVMessageDelivery(IPuzzleClock clock)
{
    // The arrays are replaced, never changed: a receiver that comes or goes during a delivery counts from the next packet on.
    private readonly Dictionary<int, QVMessageReceiverObject[]> _receivers = [];
    private readonly List<DelayPacket> _delayList = [];
    private readonly List<DelayPacket> _sendList = [];

    /// <summary>Whether a packet waits or a delivery is under way.</summary>
    public bool IsNeedToWait => _delayList.Count > 0 || _sendList.Count > 0;

    /// <summary>Receivers get a packet in the order in which they registered, and once however often they did.</summary>
    public void RegistReceiver(int msgType, QVMessageReceiverObject receiver)
    {
        QVMessageReceiverObject[] list = GetListByType(msgType);
        if (!list.Contains(receiver)) _receivers[msgType] = [.. list, receiver];
    }

    public void UnregistReceiver(int msgType, QVMessageReceiverObject receiver)
    {
        QVMessageReceiverObject[] list = GetListByType(msgType);
        if (list.Contains(receiver)) _receivers[msgType] = Array.FindAll(list, other => other != receiver);
    }

    public void Send(QVMessagePacket packet) => Send(packet, 0);

    public void Send(QVMessagePacket packet, float delay) => _delayList.Add(new DelayPacket(packet, clock.Time + delay));

    /// <summary>Delivers what is due, the earliest first. What receivers send meanwhile waits for the next frame, whatever its delay.</summary>
    public void UpdateDelay()
    {
        if (_delayList.Count == 0) return;

        float now = clock.Time;
        foreach (DelayPacket waiting in _delayList)
        {
            if (waiting.DueTime <= now) _sendList.Add(waiting);
        }

        StableSort.Sort(_sendList, static (a, b) => a.DueTime.CompareTo(b.DueTime));
        try
        {
            // By index: a receiver may set up a new board or release the puzzle, which drops the rest.
            for (int i = 0; i < _sendList.Count; i++)
            {
                // Removed first, so that a receiver that fails on a packet does not meet it again.
                DelayPacket due = _sendList[i];
                _delayList.Remove(due);
                Deliver(due.MsgPacket);
            }
        }
        finally
        {
            _sendList.Clear();
        }
    }

    /// <summary>Delivers every packet now, due or not, in the order of sending. What receivers send meanwhile is dropped.</summary>
    public void SendImmediateOnAllList()
    {
        _sendList.AddRange(_delayList);
        try
        {
            for (int i = 0; i < _sendList.Count; i++) Deliver(_sendList[i].MsgPacket);
        }
        finally
        {
            _sendList.Clear();
            _delayList.Clear();
        }
    }

    /// <summary>Drops what has not been delivered yet, also in the middle of a delivery.</summary>
    public void DropPackets()
    {
        _delayList.Clear();
        _sendList.Clear();
    }

    public void Release()
    {
        _receivers.Clear();
        DropPackets();
    }

    private QVMessageReceiverObject[] GetListByType(int msgType) =>
        _receivers.TryGetValue(msgType, out QVMessageReceiverObject[]? list) ? list : [];

    private void Deliver(QVMessagePacket packet)
    {
        foreach (QVMessageReceiverObject receiver in GetListByType(packet.MessageType)) receiver.OnMessageProc(packet);
    }

    /// <summary>A packet that waits for its time. A class, since one packet may be queued more than once.</summary>
    private sealed class DelayPacket(QVMessagePacket msgPacket, float dueTime)
    {
        public QVMessagePacket MsgPacket { get; } = msgPacket;

        public float DueTime { get; } = dueTime;
    }
}
