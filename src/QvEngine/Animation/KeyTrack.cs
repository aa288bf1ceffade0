namespace QvEngine.Animation;

/// <summary>One or several numbers that change from key to key. Before the first key and after the last one they stand still.</summary>
internal sealed class KeyTrack(int width, float[] times, float[] values, KeyCurve[] curves)
{
    /// <summary>How many numbers a key has.</summary>
    public int Width => width;

    /// <summary>The numbers of all keys, one key after another.</summary>
    public ReadOnlySpan<float> Values => values;

    public float Length => times[^1];

    /// <summary>The key that came last, and how much of the way to the next one is done.</summary>
    public int Find(float time, out float way)
    {
        int key = 0;
        while (key + 1 < times.Length && times[key + 1] <= time) key++;
        way = 0;
        if (key + 1 == times.Length || time <= times[key]) return key;
        float t = (time - times[key]) / (times[key + 1] - times[key]);
        way = curves[key + 1] == KeyCurve.Linear ? t : curves[key + 1].At(t);
        return key;
    }

    /// <summary>The numbers at a time.</summary>
    public void Read(float time, Span<float> result)
    {
        int at = Find(time, out float way) * width;
        for (int i = 0; i < width; i++)
        {
            float from = values[at + i];
            result[i] = way == 0 ? from : from + ((values[at + width + i] - from) * way);
        }
    }
}
