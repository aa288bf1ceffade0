using Game.Requests;

namespace Game.Tests.Requests;

public sealed class OrderTests
{
    [Fact]
    public async Task Each_retry_of_an_order_sends_the_id_of_the_first_try()
    {
        var order = new Order<string>("Buy", Task.FromResult);
        string id = await order.Call();
        Assert.Equal([id, id], [await order.Call(), await (order with { IsSilent = true }).Call()]);
        Assert.NotEqual(id, await new Order<string>("Buy", Task.FromResult).Call());
    }
}
