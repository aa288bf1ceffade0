using QvEngine.Audio;

namespace ContentBuilder.Sounds.Synthesis;

/// <summary>How loud something is to an ear, which hears little of deep tones and much of high ones. A steady full tone in the middle has 0.7.</summary>
internal static class Loudness
{
    private const int Slice = Mixer.Rate / 100;

    /// <summary>The ear adds up what it hears for about a fifth of a second.</summary>
    private const int SlicesHeardAsOne = 20;

    /// <summary>Longer than a bar, so that the beat stays as it is.</summary>
    private const int SlicesOfSwell = 400;

    public static float Loudest(ReadOnlySpan<float> samples)
    {
        double[] energies = Energies(samples);
        double sum = 0, most = 0;
        for (int i = 0; i < energies.Length; i++)
        {
            sum += energies[i] - (i >= SlicesHeardAsOne ? energies[i - SlicesHeardAsOne] : 0);
            most = Math.Max(most, sum);
        }
        return (float)Math.Sqrt(most / (Slice * SlicesHeardAsOne));
    }

    public static float Average(ReadOnlySpan<float> samples) => (float)Math.Sqrt(Energies(samples).Sum() / samples.Length);

    /// <summary>How a loop swells and falls: for each hundredth of a second the energy of the seconds around it, where its average is 1.</summary>
    public static double[] Swell(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        double[] energies = Energies(left), others = Energies(right);
        for (int i = 0; i < energies.Length; i++) energies[i] += others[i];
        double average = energies.Average();
        return [.. Blurred(Blurred(energies)).Select(energy => energy / average)];
    }

    /// <summary>Its end lies beside its beginning.</summary>
    private static double[] Blurred(double[] loop)
    {
        int width = Math.Min(SlicesOfSwell, loop.Length);
        double[] blurred = new double[loop.Length];
        double sum = loop[..width].Sum();
        for (int i = 0; i < loop.Length; i++)
        {
            blurred[(i + (width / 2)) % loop.Length] = sum / width;
            sum += loop[(i + width) % loop.Length] - loop[i];
        }

        return blurred;
    }

    private static double[] Energies(ReadOnlySpan<float> samples)
    {
        const double Deep = Math.Tau * 70 / Mixer.Rate, High = .33;
        double[] energies = new double[(samples.Length / Slice) + 1];
        double deep = 0, belowHigh = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            // The small addition keeps the sums out of the tiny numbers that processors are slow with.
            double sample = samples[i] + 1e-12;
            deep += Deep * (sample - deep);
            belowHigh += High * (sample - belowHigh);
            double heard = sample - deep + (.8 * (sample - belowHigh));
            energies[i / Slice] += heard * heard;
        }
        return energies;
    }
}
