namespace LocalServer.Store;

/// <summary>How often a package was bought in the period of its limit that began at <paramref name="Since"/>.</summary>
internal sealed record PackageCount(long Since, int Count);
