using QvEngine.Platform;

namespace QvEngine.Tests.Platform;

public sealed class FramePacerTests
{
    [Theory]
    [InlineData(144, 600)]
    [InlineData(60, 600)]
    [InlineData(47, 600)]
    [InlineData(13, 600)]
    [InlineData(4, 200)] // a stall each time: five updates are made up for, or the machine would never get out of it
    public void Ten_seconds_have_their_updates_however_many_pictures_there_are(int picturesASecond, int updates)
    {
        var pacer = new FramePacer();
        Assert.Equal(updates, Enumerable.Range(0, 10 * picturesASecond).Sum(_ => pacer.Take(1.0 / picturesASecond)));
    }
}
