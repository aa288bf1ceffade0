/*
 * Matches a verb and path to a route. Fixed paths are looked up in a dictionary; those with
 * arguments are split at the slashes and tried one by one. Add keeps the templates ordered by
 * their number of arguments, so Find can take the first that fits.
 */
namespace LocalServer.Hosting;

/// <summary>Finds the route of a request. A fixed path wins over one with arguments, and among those the one with fewer.</summary>
internal sealed class Router
{
    private readonly Dictionary<(string Verb, string Path), Route> _fixed = [];
    private readonly List<(string[] Segments, int Arguments, Route Route)> _templates = [];

    public IEnumerable<Route> All => _fixed.Values.Concat(_templates.Select(template => template.Route));

    public Route Add(Route route)
    {
        (string verb, string path, _) = route.Endpoint;
        string[] segments = path.Split('/');
        int arguments = segments.Count(IsArgument);
        // A second route for the same endpoint makes Add throw, so it cannot silently hide the
        // first.
        bool added = arguments == 0 ? _fixed.TryAdd((verb, path), route) : !_templates.Exists(known => known.Route.Name == route.Name);
        if (!added) throw new InvalidOperationException($"{route.Name} is answered by two features.");
        // Goes in after the last template with as many arguments or fewer. With counts 1, 1, 3 a
        // new 2 lands at index 2; if none has so few, FindLastIndex gives -1 and it lands at 0.
        if (arguments > 0) _templates.Insert(_templates.FindLastIndex(known => known.Arguments <= arguments) + 1, (segments, arguments, route));
        return route;
    }

    public Route? Find(string verb, string path, out string[] arguments)
    {
        arguments = [];
        if (_fixed.TryGetValue((verb, path), out Route? found)) return found;
        string[] asked = path.Split('/');
        foreach ((string[] segments, int count, Route route) in _templates)
        {
            if (route.Endpoint.Verb != verb || !Fits(segments, asked)) continue;
            arguments = new string[count];
            // The digit after the brace is the argument's place, whatever its position in the
            // path: a segment starting "{1" fills arguments[1]. Places must therefore be single
            // digits below the count.
            for (int i = 0; i < segments.Length; i++)
                if (IsArgument(segments[i])) arguments[segments[i][1] - '0'] = asked[i];
            return route;
        }

        return null;
    }

    private static bool Fits(string[] segments, string[] asked)
    {
        if (segments.Length != asked.Length) return false;
        for (int i = 0; i < segments.Length; i++)
            if (segments[i] != asked[i] && !IsArgument(segments[i])) return false;
        return true;
    }

    private static bool IsArgument(string segment) => segment.StartsWith('{');
}
