namespace Game.Services.Delivery;

/// <summary>A file that is to lie on the device as it lies on the host.</summary>
/// <param name="Url">Where it comes from.</param>
/// <param name="Path">Where it goes, once it is whole.</param>
/// <param name="Version">
/// Tells it from older ones of its name, in letters that a file's name can have. Empty: nobody knows, so that it is never put together from two
/// tries.
/// </param>
/// <param name="Size">The most bytes that it can have.</param>
/// <param name="IsWhole">Looks whether the file of that path is what was wanted.</param>
public sealed record WantedFile(string Url, string Path, string Version, long Size, Func<string, bool> IsWhole);
