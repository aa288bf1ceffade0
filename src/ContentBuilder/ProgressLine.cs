using System.Globalization;

namespace ContentBuilder;

/// <summary>
/// Says how far a long build is: on a terminal in one line that renews itself, elsewhere in a line now and then. A short build says nothing.
/// It has a thread of its own, since the work takes all others.
/// </summary>
internal sealed class ProgressLine : IDisposable
{
    private const string ClearsTheLine = "\r\e[K";

    private readonly ManualResetEventSlim _isOver = new();
    private readonly Thread _thread;

    public ProgressLine(Builder builder, TextWriter output, bool renewsItself, TimeSpan pause)
    {
        _thread = new Thread(Tell) { IsBackground = true };
        _thread.Start();

        void Tell()
        {
            while (!_isOver.Wait(pause))
            {
                if (builder.Due == 0) continue;
                string line = string.Create(CultureInfo.InvariantCulture, $"content: {builder.Made} of {builder.Due} pieces made");
                if (renewsItself) output.Write(ClearsTheLine + line);
                else output.WriteLine(line);
            }

            if (renewsItself) output.Write(ClearsTheLine);
        }
    }

    public void Dispose()
    {
        _isOver.Set();
        _thread.Join();
        _isOver.Dispose();
    }
}
