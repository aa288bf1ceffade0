namespace QvApiModels.Endpoints;

/// <summary>One row of the table from which both the client's methods and the server's routes come.</summary>
/// <param name="Verb">"GET", "POST", "PUT" or "DELETE".</param>
/// <param name="Path">As it is sent, with "{0}", "{1}" ... where arguments stand.</param>
/// <param name="Query">The names of the query pairs, in the order of the arguments.</param>
public abstract record Endpoint(string Verb, string Path, string[] Query)
{
    /// <summary>False for the login alone, which is sent without the "Authorization" header.</summary>
    public bool SendsSession { get; init; } = true;

    public abstract Type BodyType { get; }

    public abstract Type AnswerType { get; }

    public override string ToString() => $"{Verb} {Path}";
}
