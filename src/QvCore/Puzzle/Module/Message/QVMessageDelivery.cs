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

        TakeDuePackets();
        int next = 0;
        try
        {
            // By index: a receiver may set up a new board or release the puzzle, which drops the rest.
            while (next < _sendList.Count) Deliver(_sendList[next++].MsgPacket);
        }
        finally
        {
            // When a receiver fails, its packet is gone and the others come first in the next frame.
            for (int i = _sendList.Count - 1; i >= next; i--) _delayList.Insert(0, _sendList[i]);
            _sendList.Clear();
        }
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

    /// <summary>A packet that waits for its time.</summary>
    private readonly record struct DelayPacket(QVMessagePacket MsgPacket, float DueTime);
}
