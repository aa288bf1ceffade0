namespace LocalServer.Storage;

/// <summary>The answer to a request that names its action, for when that request comes again.</summary>
internal sealed record KeptAnswer(long PlayerId, string Endpoint, string TransactionId, long At, byte[] Body);
