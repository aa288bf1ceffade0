namespace QvApiModels.Endpoints;

/// <summary>One row of the table from which both the client's methods and the server's routes come.</summary>
/// <param name="Verb">"GET", "POST", "PUT" or "DELETE".</param>
/// <param name="Path">As it is sent, with "{0}", "{1}" ... where arguments stand.</param>
/// <param name="Query">The names of the query pairs, in the order of the arguments.</param>
public abstract record Endpoint(string Verb, string Path, string[] Query)
{
    /// <summary>The header with the id of the player's action: the server carries out a call once and answers its repeats as the first time.</summary>
    public const string ActionHeader = "Action-Id";

    /// <summary>The header with the key of the server inside the player's program.</summary>
    public const string DoorHeader = "Door-Key";

    /// <summary>The query pair that names the action in requests without a body.</summary>
    public const string TransactionPair = "transactionId";

    /// <summary>Whether a repeat could do something a second time, so that the call names its action.</summary>
    public bool Acts { get; } = Verb != "GET" || Query.Contains(TransactionPair);

    /// <summary>False for the login alone, which is sent without the "Authorization" header.</summary>
    public bool SendsSession { get; init; } = true;

    public abstract Type BodyType { get; }

    public abstract Type AnswerType { get; }

    public override string ToString() => $"{Verb} {Path}";
}
