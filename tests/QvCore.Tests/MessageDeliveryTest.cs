using QvCore.Puzzle.Common;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Tests;

public sealed class MessageDeliveryTest
{
    private readonly HeadlessPuzzleClock _clock = new();
    private readonly List<string> _errors = [];
    private readonly List<int> _received = [];
    private readonly QVMessageDelivery _bus;
    private readonly IDisposable _registration;
    private Action? _onMessage;

    public MessageDeliveryTest()
    {
        _bus = new QVMessageDelivery(_clock, _errors.Add);
        _registration = _bus.RegistReceiver<QVMsgComboIncrease>(combo =>
        {
            _received.Add(combo.MatchComboCount);
            _onMessage?.Invoke();
        });
    }

    [Fact]
    public void Packets_arrive_when_they_are_due_in_the_order_of_sending()
    {
        Send(1, 0.5f);
        Send(2, 0);
        Send(3, 0.25f);
        Send(4, 0);
        Assert.Empty(_received);

        Update(0);
        Assert.Equal([2, 4], _received);
        Update(1);
        Assert.Equal([2, 4, 3, 1], _received);
        Assert.False(_bus.IsNeedToWait);
    }

    [Fact]
    public void What_a_receiver_sends_waits_for_the_next_frame()
    {
        _onMessage = () => Send(_received.Count + 1, 0);
        Send(1, 0);
        Update(0);
        Assert.Equal([1], _received);
        Update(0);
        Assert.Equal([1, 2], _received);

        // All at once, whenever they are due. What is sent meanwhile is dropped.
        Send(9, 10);
        _bus.SendImmediateOnAllList();
        Assert.Equal([1, 2, 3, 9], _received);
        Assert.False(_bus.IsNeedToWait);
    }

    [Fact]
    public void A_receiver_that_fails_is_reported_and_takes_nothing_from_the_others()
    {
        var all = new List<QVMessagePacket>();
        _bus.RegistReceiver<QVMessagePacket>(all.Add);
        _onMessage = () => throw new InvalidOperationException("lost");
        Send(1, 0);
        _bus.Send(new QVMsgStartTurn());
        Update(0);

        Assert.Equal([1], _received);
        Assert.Equal(2, all.Count);
        Assert.Contains("lost", Assert.Single(_errors), StringComparison.Ordinal);
    }

    [Fact]
    public void A_receiver_that_leaves_does_not_take_the_packet_from_the_next_one()
    {
        var next = new List<int>();
        _bus.RegistReceiver<QVMsgComboIncrease>(combo => next.Add(combo.MatchComboCount));
        _onMessage = _registration.Dispose;
        Send(1, 0);
        Update(0);
        Send(2, 0);
        Update(0);

        Assert.Equal([1], _received);
        Assert.Equal([1, 2], next);
    }

    private void Send(int number, float delay) => _bus.Send(new QVMsgComboIncrease { MatchComboCount = number }, delay);

    private void Update(float time)
    {
        _clock.Time = time;
        _bus.UpdateDelay();
    }
}
